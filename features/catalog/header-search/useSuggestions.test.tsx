// @vitest-environment happy-dom
import { ApolloClient, ApolloLink, InMemoryCache, Observable } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { act, renderHook } from "@testing-library/react";
import { liteClient } from "algoliasearch/lite";
import type { ReactNode } from "react";
import { expect, test } from "vitest";
import { AlgoliaContext } from "../search-index/AlgoliaContext";
import { useSuggestions } from "./useSuggestions";

type Settle = (status: number) => void;
/**
 * Keyed by the query, so the test can answer requests in an order of its own. A second request for
 * the same text would replace the first one's entry.
 */
const requests: Record<string, Settle> = {};

/** The service's own client, whose answers come when the test says so. */
const searchClient = liteClient("app", "key", {
  hosts: [{ url: "index", protocol: "http", accept: "readWrite" }],
  requester: {
    send: ({ data }) =>
      new Promise((resolve) => {
        // The single hit takes the query as its id and name, which shows what request an answer
        // came from.
        const { query } = JSON.parse(String(data)).requests[0];
        const results = [{ hits: [{ objectID: query, name: query }], nbHits: 1 }];
        requests[query] = (status) =>
          resolve({ status, content: JSON.stringify({ results }), isTimedOut: false });
      }),
  },
});
/**
 * This link never emits, so the favourites query stays pending and the index answers alone drive
 * the test.
 */
const apollo = new ApolloClient({
  cache: new InMemoryCache(),
  link: new ApolloLink(() => new Observable(() => {})),
});
const campaignIndex = { txt: "campaigns", entity: "campaign", locale: "en" };
const wrapper = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={apollo}>
    <AlgoliaContext value={{ searchClient, campaignIndex, apiKey: "key" }}>
      {children}
    </AlgoliaContext>
  </ApolloProvider>
);

/**
 * Waits 20 ms of real time inside act, so that promise chains finish and React applies their
 * updates before anything is asserted.
 */
const wait = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));
const answer = async (text: string, status = 200) => {
  requests[text]!(status);
  await wait();
};

test("only the answer to the latest text counts, and a failure ends the search", async () => {
  const { result, rerender } = renderHook(useSuggestions, { wrapper, initialProps: "old" });
  const shown = () => result.current.suggestions.map(({ name, position }) => [name, position]);
  await wait();
  rerender("new");
  await wait();

  // The overtaken request is answered first. Its result is dropped, so the list stays empty and
  // the search for "new" still counts as running.
  await answer("old");
  expect(shown()).toEqual([]);
  expect(result.current.isSearching).toBe(true);
  await answer("new");
  expect(shown()).toEqual([["new", 1]]);
  expect(result.current.isSearching).toBe(false);

  // Until "next" is answered, the suggestions for "new" stay on show.
  rerender("next");
  await wait();
  expect(shown()).toEqual([["new", 1]]);
  // The client doesn't try another host after a 4xx status, so 400 makes the search reject at
  // once.
  await answer("next", 400);
  expect(result.current).toMatchObject({ hasFailed: true, isSearching: false, suggestions: [] });
});
