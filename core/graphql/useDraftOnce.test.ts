// @vitest-environment happy-dom
import { CombinedGraphQLErrors } from "@apollo/client/errors";
import { renderHook } from "@testing-library/react";
import { expect, test } from "vitest";
import { useDraftOnce } from "./useDraftOnce";

/**
 * A lost request may have reached the server, while a refused one has been answered and stored
 * nothing.
 */
type Outcome = "done" | "lost" | "refused";

/** Tries texts one after the other, each request with the next outcome, and tells what was sent. */
const sentFor = async (texts: string[], outcomes: Outcome[]) => {
  const sent: string[] = [];
  const answer = async (request: string) => {
    // Noted before the outcome is known, so lost and refused requests count as sent.
    sent.push(request);
    const outcome = outcomes.shift();
    if (outcome === "lost") throw new TypeError("Failed to fetch");
    if (outcome === "refused") throw new CombinedGraphQLErrors({ errors: [{ message: "no" }] });
    return "id";
  };
  // The first function creates a record from a text, the second changes the record with the given
  // id.
  const { result } = renderHook(() =>
    useDraftOnce(
      (text: string) => answer(`create ${text}`),
      (id, text) => answer(`${id}: ${text}`),
    ),
  );
  // One at a time, as each try depends on how the last one ended. Failures are expected here and
  // must not stop the next text.
  for (const text of texts) await result.current.store(text).catch(() => undefined);
  // Fewer requests than planned would leave outcomes over.
  expect(outcomes).toEqual([]);
  return sent;
};

test("another record after one whose answer was lost is another's", async () => {
  const sent: string[] = [];
  const create = async (text: string) => {
    sent.push(text);
    if (sent.length === 1) throw new TypeError("Failed to fetch");
    return "id";
  };
  // The second function rejects, so the test fails if b is sent as a change to the first record.
  const { result } = renderHook(() => useDraftOnce(create, () => Promise.reject(new Error("no"))));
  await result.current.store("a").catch(() => undefined);
  // Without this, the next store would take b for a correction and send a once more.
  result.current.forget();
  await result.current.store("b");
  expect(sent).toEqual(["a", "b"]);
});

// In the second case the answer to a is lost. Storing b first repeats the creation of a to learn
// its id, then sends b as a change to that id. In the last case a is stored already, so the second
// a sends nothing.
test.each<[string, string[], Outcome[], string[]]>([
  ["the same once more", ["a", "a"], ["lost", "done"], ["create a", "create a"]],
  ["a correction", ["a", "b"], ["lost", "done", "done"], ["create a", "create a", "id: b"]],
  [
    "a correction whose answer is lost too",
    ["a", "b", "b"],
    ["lost", "done", "lost", "done"],
    ["create a", "create a", "id: b", "id: b"],
  ],
  [
    "a correction of what is refused",
    ["a", "b"],
    ["lost", "refused", "done"],
    ["create a", "create a", "create b"],
  ],
  ["a correction after a refusal", ["a", "b"], ["refused", "done"], ["create a", "create b"]],
  ["a later step that failed", ["a", "a", "b"], ["done", "done"], ["create a", "id: b"]],
])("one record, after %s", async (_what, texts, outcomes, sent) => {
  expect(await sentFor(texts, outcomes)).toEqual(sent);
});
