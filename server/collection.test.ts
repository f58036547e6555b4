/*
 * Checks that looking rows up by a field stays right while rows are inserted, updated, replaced
 * and removed. The first lookup builds the index, so the later steps test how it is kept up.
 */
import { expect, test } from "vitest";
import { Collection, type Entity } from "./collection";

interface Paper extends Entity {
  owner: string;
}

test("rows are found by their owner, whatever becomes of them", () => {
  const papers = new Collection<Paper>();
  const add = (id: string, owner: string) => papers.insert({ __typename: "Paper", id, owner });
  const of = (owner: string) =>
    papers
      .by("owner", owner)
      .map(({ id }) => id)
      .join("");
  add("a", "Ana");
  add("b", "Ben");
  expect([of("Ana"), of("Ben"), of("Zoe")]).toEqual(["a", "b", ""]);
  add("c", "Ana");
  papers.update("b", { owner: "Ana" });
  // "b" joins Ana's group after "c", so a group is in the order of joining, not of insertion.
  expect([of("Ana"), of("Ben")]).toEqual(["acb", ""]);
  papers.replace({ __typename: "Paper", id: "c", owner: "Ben" });
  papers.replace({ __typename: "Other", id: "a", owner: "Ana" });
  expect([of("Ana"), of("Ben")]).toEqual(["ab", "c"]);
  expect(papers.by("owner", "Ana")[0]?.__typename).toBe("Other");
  papers.remove("a");
  expect(of("Ana")).toBe("b");
});
