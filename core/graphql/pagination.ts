/*
 * Builds cache field policies that either lay each answer into a growing list or replace the list
 * whole. The two growing ones work out an offset from the arguments and share one placing step.
 * They differ over a total of 0: the paged one keeps the old total, the other takes the 0.
 */
import type { FieldPolicy } from "@apollo/client";

type Items = readonly unknown[];
interface Page {
  nodes?: Items;
  edges?: Items;
  totalCount?: number;
  pageInfo?: unknown;
}
type KeyArgs = string[] | false;

/** Lays items over a list from a position on; places that no page filled yet stay empty. */
const place = (existing: Items | undefined, incoming: Items | undefined, offset: number) => {
  // The copy leaves the cache's own list unchanged. Rows behind a shorter answer stay.
  const items = [...(existing ?? [])];
  incoming?.forEach((item, i) => {
    items[offset + i] = item;
  });
  return items;
};

export const pageIndexedPagination = (keyArgs: KeyArgs = false): FieldPolicy<Page | null> => ({
  keyArgs,
  merge(existing, incoming, { args }) {
    if (incoming?.edges && !args) throw new Error("Pagination should receive arguments");
    const { page, limit, skip } = args ?? {};
    // Page 3 with a limit of 10 gives 20; unless both are set, skip counts.
    const offset = page && limit ? (page - 1) * limit : (skip ?? 0);
    return {
      ...existing,
      ...incoming,
      totalCount: incoming?.totalCount || existing?.totalCount || 0,
      edges: place(existing?.edges, incoming?.edges, offset),
      pageInfo: incoming?.pageInfo,
    };
  },
});

export const skipOffsetPagination = (keyArgs: KeyArgs = false): FieldPolicy<Page | null> => ({
  keyArgs,
  merge(existing, incoming, { args }) {
    // Without arguments the items are added at the end.
    const offset = args
      ? (args.skip ?? 0)
      : existing?.nodes?.length || existing?.edges?.length || 0;
    // With 2 nodes and 3 edges, only 2 edges are stored.
    const count = (incoming?.nodes ?? incoming?.edges ?? []).length;
    return {
      ...existing,
      ...incoming,
      nodes: place(existing?.nodes, incoming?.nodes, offset),
      edges: place(existing?.edges, incoming?.edges?.slice(0, count), offset),
    };
  },
});

export const replaceListPolicy = (keyArgs: KeyArgs = false): FieldPolicy<Items | null> => ({
  keyArgs,
  merge: (existing, incoming) => incoming ?? existing ?? [],
});
