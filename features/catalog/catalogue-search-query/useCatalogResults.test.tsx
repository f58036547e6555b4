// @vitest-environment happy-dom
import { ApolloClient, ApolloLink, InMemoryCache, Observable } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { act, renderHook } from "@testing-library/react";
import { liteClient } from "algoliasearch/lite";
import type { ReactNode } from "react";
import { beforeEach, expect, test } from "vitest";
import { AuthenticatedLayoutContext } from "../../../frame/layout/AuthenticatedLayoutContext";
import type { CatalogSearch } from "../catalogue-page/catalogSearchSchema";
import { AlgoliaContext } from "../search-index/AlgoliaContext";
import { useCatalogResults } from "./useCatalogResults";

type Settle = (status?: number) => void;
let requests: Record<string, Settle>;

/** The service's own client. It finds 5 offers, 2 a page, and answers when the test says so. */
const connect = () =>
  liteClient("app", "key", {
    hosts: [{ url: "index", protocol: "http", accept: "readWrite" }],
    requester: {
      send: ({ data }) =>
        new Promise((resolve) => {
          const { query, page } = JSON.parse(String(data)).requests[0];
          const hits = [1, 2].map((i) => ({ objectID: `${query}${page * 2 + i}` }));
          const results = [{ hits, page, nbHits: 5, nbPages: 3, hitsPerPage: 2 }];
          requests[`${query} ${page}`] = (status = 200) =>
            resolve({ status, content: JSON.stringify({ results }), isTimedOut: false });
        }),
    },
  });
const apollo = new ApolloClient({
  cache: new InMemoryCache(),
  link: new ApolloLink(() => new Observable(() => {})),
});
const campaignIndex = { txt: "campaigns", entity: "campaign", locale: "en" };
const account = { viewer: { id: "me" }, company: {} } as never;

const start = (q: string, searchClient = connect(), entry: string = crypto.randomUUID()) => {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={apollo}>
      <AuthenticatedLayoutContext value={account}>
        <AlgoliaContext value={{ searchClient, campaignIndex, apiKey: "key" }}>
          {children}
        </AlgoliaContext>
      </AuthenticatedLayoutContext>
    </ApolloProvider>
  );
  const initialProps: CatalogSearch & { at?: string } = { q };
  const hook = renderHook(
    ({ at = entry, ...search }: typeof initialProps) =>
      useCatalogResults(search, { allowanceFilter: null, skip: false, entry: at }),
    { wrapper, initialProps },
  );
  return {
    ...hook,
    shown: () => hook.result.current.items.map(({ objectID }) => objectID).join(" "),
  };
};

const wait = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));
const answer = async (request: string, status?: number) => {
  await wait();
  requests[request]!(status);
  await wait();
};

beforeEach(() => {
  requests = {};
});

test("only the answer to the latest search counts", async () => {
  const { result, rerender, shown } = start("a");
  await answer("a 0");
  rerender({ q: "b" });
  await wait();
  rerender({ q: "c" });
  await answer("c 0");
  await answer("b 0");
  expect(shown()).toBe("c1 c2");

  rerender({ q: "d" });
  await wait();
  rerender({ q: "c" });
  await answer("d 0");
  expect(shown()).toBe("c1 c2");
  expect(result.current.isLoading).toBe(false);

  // A page that was to follow is given up with its search.
  act(() => void result.current.showMore());
  rerender({ q: "e" });
  await wait();
  rerender({ q: "c" });
  await wait();
  expect(result.current.isLoading).toBe(false);
});

test("pages follow one another, also after Back; a new visit asks again", async () => {
  const searchClient = connect();
  const { result, shown, unmount } = start("a", searchClient, "first");
  await answer("a 0");
  act(() => void result.current.showMore());
  await answer("a 1", 400);
  expect(shown()).toBe("a1 a2");
  expect(result.current).toMatchObject({ hasFailed: false, isLoading: false });

  act(() => void result.current.showMore());
  await answer("a 1");
  expect(shown()).toBe("a1 a2 a3 a4");
  expect(result.current.shouldShowNextLoad).toBe(true);

  unmount();
  requests = {};
  const next = start("a", searchClient, "second");
  await wait();
  expect(next.shown()).toBe("");
  await answer("a 0");
  expect(next.shown()).toBe("a1 a2");
  next.unmount();
  expect(start("a", searchClient, "first").shown()).toBe("a1 a2 a3 a4");
});

test("Back also finds the page where a search was taken back before its answer", async () => {
  const { rerender, unmount } = start("a");
  await answer("a 0");
  rerender({ q: "b" });
  await wait();
  rerender({ q: "a", at: "third" });
  unmount();
  expect(start("a", connect(), "third").shown()).toBe("a1 a2");
});

test("a refresh asks again; one that fails leaves what is shown", async () => {
  const { result, shown } = start("a");
  await answer("a 0");
  requests = {};
  act(() => void result.current.refresh());
  await answer("a 0", 400);
  expect(shown()).toBe("a1 a2");
  expect(result.current.hasFailed).toBe(false);
});

test("a search that fails shows nothing of the one before, and can be tried again", async () => {
  const { result, rerender, shown } = start("a");
  await answer("a 0");
  rerender({ q: "b" });
  await answer("b 0", 400);
  expect(result.current).toMatchObject({ hasFailed: true, isPending: false });
  // A map finds its area first, and must open for that.
  rerender({ q: "b", show_map: true });
  await wait();
  expect(result.current).toMatchObject({ hasFailed: false, isPending: false });

  rerender({ q: "b" });
  await answer("b 0", 400);
  act(() => void result.current.refresh());
  await answer("b 0");
  expect(shown()).toBe("b1 b2");
  expect(result.current.hasFailed).toBe(false);
});
