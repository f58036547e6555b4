/*
 * Runs the list refreshing against a real client and cache, with a link that plays the server. The
 * link cuts its answers out of `rows` and notes the variables of each request in `asked`; a test
 * changes `rows` or `isDown` to stand for a change or a lost connection. `show` puts a grown list
 * on screen and records the lengths that the screen sees, so a test can tell both the final state
 * and what flashed by on the way.
 */
import { ApolloClient, ApolloLink, gql, InMemoryCache, Observable } from "@apollo/client";
import { beforeEach, expect, it } from "vitest";
import { presentEdges, presentNodes } from "./presentItems";
import { refreshList, rereadList } from "./refreshList";
import { typePolicies } from "./typePolicies";

const favorites = gql`
  query FavoritePage($page: Int!, $limit: Int!) {
    favoritePagination(page: $page, limit: $limit) {
      totalCount
      edges {
        node {
          id
        }
      }
    }
  }
`;
const users = gql`
  query Contacts($skip: Int, $take: Int) {
    company {
      id
      pointsOfContactPagination(skip: $skip, take: $take) {
        totalCount
        edges {
          node {
            id
          }
        }
      }
    }
  }
`;

let rows: number[];
let asked: Record<string, number>[];
let isDown: boolean;
let client: ApolloClient;

beforeEach(() => {
  // 25 rows fill two pages of 10 and leave some over, so a grown list is still not the whole one.
  rows = Array.from({ length: 25 }, (_, i) => i + 1);
  asked = [];
  isDown = false;
  const link = new ApolloLink(({ variables, operationName }) => {
    asked.push(variables);
    const size = variables.take ?? variables.limit;
    // Page 2 with a limit of 10 starts at row 10, just as a skip of 10 does.
    const start = variables.page ? (variables.page - 1) * size : (variables.skip ?? 0);
    const list = {
      __typename: "Pagination",
      totalCount: rows.length,
      edges: rows.slice(start, start + size).map((id) => ({
        __typename: "Edge",
        node: { __typename: "Row", id: String(id) },
      })),
    };
    const data =
      operationName === "Both"
        ? { users: rows.length, gatheringPagination: rows.length }
        : operationName === "Contacts"
          ? { company: { __typename: "Company", id: "1", pointsOfContactPagination: list } }
          : { favoritePagination: list };
    // The list above was cut when the request was sent, not when the answer arrives. An answer
    // under way therefore keeps the old rows, which the tests of two quick changes depend on.
    return new Observable((observer) => {
      if (isDown) return observer.error(new Error("offline"));
      setTimeout(() => {
        observer.next({ data });
        observer.complete();
      });
    });
  });
  client = new ApolloClient({ link, cache: new InMemoryCache({ typePolicies }) });
});

/**
 * Long enough for the link's timers and the cache's broadcasts to have run.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 20));

/**
 * Shows a first page, grows it by a second one and leaves the query active, so that a refresh
 * finds it on screen.
 */
const show = async (query: typeof users, first: object, next: object, field: string) => {
  type List = { edges: unknown[] };
  const observed = client.watchQuery<{ company?: Record<string, List> } & Record<string, List>>({
    query,
    variables: first,
  });
  const lengths: number[] = [];
  observed.subscribe(({ data }) => {
    const shown = presentEdges(data?.company?.[field] ?? data?.[field]).length;
    // Notes a length only when it differs from the last one. Empty states are left out, so these
    // lengths cannot show a list that was blank for a moment.
    if (shown && shown !== lengths.at(-1)) lengths.push(shown);
  });
  await settled();
  await observed.fetchMore({ variables: next });
  await settled();
  return { observed, lengths };
};

it.each([
  [
    "by page",
    favorites,
    { page: 1, limit: 10 },
    { page: 2, limit: 10 },
    { page: 1, limit: 20 },
    "favoritePagination",
  ],
  [
    "by offset",
    users,
    { skip: 0, take: 10 },
    { skip: 10, take: 10 },
    { skip: 0, take: 20 },
    "pointsOfContactPagination",
  ],
] as const)(
  "drops removed rows of a grown list read %s",
  async (_, query, first, next, all, field) => {
    // The fifth entry of a row holds the variables expected of the refresh: the 20 rows shown are
    // asked for in one request from the start, not as two pages.
    const { observed, lengths } = await show(query, first, next, field);
    expect(lengths.at(-1)).toBe(20);

    rows = rows.slice(0, 7);
    await refreshList(client, field);
    await settled();

    expect(lengths).toEqual([10, 20, 7]);
    expect(asked.at(-1)).toEqual(all);
    // Two requests built the list and a single one refreshed it.
    expect(asked).toHaveLength(3);
    // The wider request must not change the screen's own variables, or its next page would be
    // worked out from them.
    expect(observed.variables).toEqual(first);
  },
);

it("keeps the newest answer of two quick changes", async () => {
  const { lengths } = await show(
    users,
    { skip: 0, take: 10 },
    { skip: 10, take: 10 },
    "pointsOfContactPagination",
  );
  rows = rows.slice(0, 7);
  // This request leaves with 7 rows and is overtaken by the next one with 6. Its 7 must never
  // reach the screen.
  const first = refreshList(client, "pointsOfContactPagination");
  rows = rows.slice(0, 6);
  await Promise.all([first, refreshList(client, "pointsOfContactPagination")]);
  await settled();
  expect(lengths).toEqual([10, 20, 6]);
});

it("asks once for what holds several of the changed lists, and keeps the newest answer", async () => {
  const both = gql`
    query Both($take: Int) {
      users(take: $take)
      gatheringPagination(take: $take)
    }
  `;
  const observed = client.watchQuery<{ users: number }>({ query: both, variables: { take: 1 } });
  observed.subscribe(() => undefined);
  await settled();
  asked = [];
  rows = rows.slice(0, 7);
  const first = refreshList(client, "users", "gatheringPagination");
  // Checked before anything is awaited: the query holds both fields, yet it is sent once.
  expect(asked).toHaveLength(1);
  rows = rows.slice(0, 6);
  // The second run takes over `users` only. The first is still the latest for
  // `gatheringPagination`, but its answer holds old users as well and so must not be written.
  await Promise.all([first, refreshList(client, "users")]);
  await settled();
  expect(observed.getCurrentResult().data).toEqual({ users: 6, gatheringPagination: 6 });
});

it("forgets the lists that no screen shows", async () => {
  await client.query({ query: favorites, variables: { page: 1, limit: 10 } });
  rows = [1];
  await refreshList(client, "favoritePagination");
  // With the stored list forgotten, this query has to ask the server; from the cache it would get
  // 10 edges.
  const { data } = await client.query<{ favoritePagination: { edges: unknown[] } }>({
    query: favorites,
    variables: { page: 1, limit: 10 },
  });
  expect(data?.favoritePagination.edges).toHaveLength(1);
});

it("reads a shown list anew and leaves the others, also when that fails", async () => {
  await client.query({ query: favorites, variables: { page: 1, limit: 10 } });
  const field = "pointsOfContactPagination";
  const { lengths } = await show(users, { skip: 0, take: 10 }, { skip: 10, take: 10 }, field);
  isDown = true;
  // A failed reading writes nothing, so the 20 rows stay in view.
  await rereadList(client, field);
  isDown = false;
  rows = rows.slice(0, 7);
  await rereadList(client, field);
  await settled();
  expect(lengths).toEqual([10, 20, 7]);
  const stored = client.readQuery<{ favoritePagination: { edges: unknown[] } }>({
    query: favorites,
    variables: { page: 1, limit: 10 },
  });
  // The server has only 7 rows by now, but this list was not on screen and keeps its 10.
  expect(stored?.favoritePagination.edges).toHaveLength(10);
});

it("lets a screen know that its list could not be read anew", async () => {
  const { observed } = await show(
    users,
    { skip: 0, take: 10 },
    { skip: 10, take: 10 },
    "pointsOfContactPagination",
  );
  // The refresh fails, and so does the request that the screen then makes for its forgotten list.
  // That second failure is the one it shows.
  isDown = true;
  await refreshList(client, "pointsOfContactPagination");
  await settled();
  expect(observed.getCurrentResult().error?.message).toBe("offline");
});

it("reads lists over the places that no page filled", () => {
  // Places 0 and 1 are never set and place 3 is null, so just one edge is present.
  const edges = [];
  edges[2] = { node: { id: "3" } };
  edges[3] = null;
  expect(presentEdges({ edges })).toEqual([{ node: { id: "3" } }]);
  expect(presentNodes({ edges, nodes: [] })).toEqual([{ id: "3" }]);
  expect(presentNodes({ nodes: [null, { id: "1" }] })).toEqual([{ id: "1" }]);
  expect(presentNodes(undefined)).toEqual([]);
});
