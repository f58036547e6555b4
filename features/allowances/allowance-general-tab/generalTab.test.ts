import { expect, test } from "vitest";
import { isExpiryUrgent } from "./isExpiryUrgent";
import { topCategories } from "./topCategories";

const march = { startsAt: new Date(2027, 2, 1), endsAt: new Date(2027, 2, 31) };
const noon = (day: number) => new Date(2027, 2, day, 12);

test.each([
  ["nine tenths have passed", march, noon(28), true],
  ["it has just begun", march, noon(10), false],
  ["three days are left of a long time", { ...march, startsAt: null }, noon(27), true],
  ["it is still to begin", { startsAt: noon(20), endsAt: march.endsAt }, noon(10), false],
  ["nobody knows its end", { startsAt: march.startsAt, endsAt: null }, noon(2), true],
])("an expiry when %s", (_name, period, now, urgent) =>
  expect(isExpiryUrgent(period, now)).toBe(urgent),
);

const category = (id: string, parent?: string) => ({
  __typename: "Category" as const,
  id,
  name: id.toUpperCase(),
  iconUrl: null,
  parent: parent ? { __typename: "Category" as const, id: parent } : null,
});
const list = (...nodes: ReturnType<typeof category>[]) => ({
  __typename: "CategoriesPagination" as const,
  totalCount: nodes.length,
  nodes,
});
const schema = (...nodes: ReturnType<typeof category>[]) => ({
  __typename: "SubventionSchema" as const,
  id: "schema",
  categoriesPagination: list(...nodes),
});

test("the categories of an allowance come before those of its kind, each with what it holds", () => {
  const own = list(category("a"), category("a1", "a"), category("b"), category("a2", "a"));
  const shown = (...args: Parameters<typeof topCategories>) =>
    topCategories(...args).map(({ category: { id }, subCategories }) => [id, subCategories]);
  expect(shown({ categories: own, subventionSchema: schema(category("c")) })).toEqual([
    ["a", "A1, A2"],
    ["b", ""],
  ]);
  expect(shown({ categories: list(), subventionSchema: schema(category("c")) })).toEqual([
    ["c", ""],
  ]);
  expect(shown({ categories: list(category("a1", "a")), subventionSchema: null })).toEqual([]);
});
