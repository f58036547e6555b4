// @vitest-environment happy-dom
import { ApolloClient, ApolloLink, gql, InMemoryCache } from "@apollo/client";
import { Subject } from "rxjs";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { asOwnChange, ownChangesEnded, ownChangesLink } from "./ownChanges";

const mutation = gql`
  mutation Rename {
    rename
  }
`;
/**
 * The change stays under way until the test ends the returned subject. Each has its own client,
 * but all are counted in the one set of ownChanges.
 */
const change = () => {
  const answer = new Subject<ApolloLink.Result>();
  const link = ApolloLink.from([ownChangesLink, new ApolloLink(() => answer)]);
  const client = new ApolloClient({ link, cache: new InMemoryCache() });
  client.mutate({ mutation }).catch(() => {});
  return answer;
};
const watchEnd = () => {
  const ended = vi.fn();
  void ownChangesEnded().then(ended);
  return ended;
};
/**
 * Moves no time on, but lets waiting promise callbacks run.
 */
const settle = () => vi.advanceTimersByTimeAsync(0);

// Has to come before any change, as the 15 seconds start running when one is counted.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test("all changes sent so far are waited for, also those that fail, and no later ones", async () => {
  const [first, second] = [change(), change()];
  const ended = watchEnd();
  // Sent after the waiting began: ownChangesEnded takes those under way at its call, so this one
  // isn't among them.
  const later = change();
  first.next({ data: { rename: true } });
  first.complete();
  await settle();
  expect(ended).not.toHaveBeenCalled();
  second.error(new TypeError("Failed to fetch"));
  await settle();
  expect(ended).toHaveBeenCalled();
  // Ends it, or it would still be counted in the next test.
  later.complete();
});

test("several changes in a row count until the last has ended", async () => {
  let end = () => {};
  void asOwnChange(new Promise<void>((resolve) => (end = resolve)));
  const ended = watchEnd();
  await settle();
  expect(ended).not.toHaveBeenCalled();
  end();
  await settle();
  expect(ended).toHaveBeenCalled();
});

test("a change that never gets an answer holds nobody up for good, and later ones not at all", async () => {
  change();
  const ended = watchEnd();
  await vi.advanceTimersByTimeAsync(15_000);
  expect(ended).toHaveBeenCalled();
  // The change has left the set with its time run out, so there is nothing to wait for.
  const later = watchEnd();
  await settle();
  expect(later).toHaveBeenCalled();
});
