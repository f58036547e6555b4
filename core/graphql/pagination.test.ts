/*
 * Writes pages through a real cache built with the app's type policies, then looks at what the
 * cache holds. The tests send their data by writeQuery, so the merge functions run as they would
 * for an answer, and read the outcome from the extracted store. There the gaps, the totals and the
 * number of separate lists can be seen directly.
 */
import { gql, InMemoryCache } from "@apollo/client";
import { expect, test } from "vitest";
import { typePolicies } from "./typePolicies";

const byPage = gql`
  query Favourites($page: Int, $limit: Int, $skip: Int, $sorter: String) {
    favoritePagination(page: $page, limit: $limit, skip: $skip, sorter: $sorter) {
      totalCount
      edges {
        cursor
      }
    }
  }
`;
const bySkip = gql`
  query Campaigns($skip: Int, $filter: String) {
    campaignPagination(skip: $skip, filter: $filter) {
      totalCount
      nodes {
        name
      }
    }
  }
`;

const cursors = (from: number, count: number) =>
  Array.from({ length: count }, (_, i) => ({ __typename: "FavoriteEdge", cursor: `${from + i}` }));

interface Stored {
  ROOT_QUERY: Record<string, { totalCount: number; edges: { cursor: string }[]; nodes: unknown[] }>;
}
/**
 * A stored field's key carries its key arguments behind the name, so the match is by prefix. The
 * result has one value per combination of key arguments, which lets a test count the lists that
 * are kept apart.
 */
const stored = (cache: InMemoryCache, field: string) => {
  const root = (cache.extract() as unknown as Stored).ROOT_QUERY;
  return Object.entries(root)
    .filter(([name]) => name.startsWith(field))
    .map(([, value]) => value);
};

test("page 3 fetched before page 1 leaves room for it", () => {
  const cache = new InMemoryCache({ typePolicies });
  const write = (page: number, edges: unknown[], totalCount = 30) =>
    cache.writeQuery({
      query: byPage,
      variables: { page, limit: 10 },
      data: { favoritePagination: { __typename: "FavoritePagination", totalCount, edges } },
    });
  // Page 3 with a limit of 10 starts at (3 - 1) * 10 = 20, so 20 empty places come before its 10
  // edges.
  write(3, cursors(20, 10));
  const [sparse] = stored(cache, "favoritePagination");
  expect(sparse!.edges).toHaveLength(30);
  expect(sparse!.edges[0]).toBeUndefined();
  write(1, cursors(0, 10));
  // A total of 0 does not replace a known one under this policy, so the 30 stays.
  write(2, cursors(10, 10), 0);
  const [full] = stored(cache, "favoritePagination");
  expect(full!.edges.map((edge) => edge.cursor)).toEqual(cursors(0, 30).map((e) => e.cursor));
  expect(full!.totalCount).toBe(30);
});

test("lists by offset grow, keep filters apart, and take a total of 0", () => {
  const cache = new InMemoryCache({ typePolicies });
  const write = (skip: number | undefined, names: string[], totalCount: number, filter = "") =>
    cache.writeQuery({
      query: bySkip,
      variables: { skip, filter },
      data: {
        campaignPagination: {
          __typename: "CampaignPagination",
          totalCount,
          nodes: names.map((name) => ({ __typename: "Campaign", name })),
        },
      },
    });
  write(0, ["a", "b"], 4);
  write(2, ["c", "d"], 4);
  // Without a skip the offset is 0: z takes the place of a, the length stays 4 and the total
  // becomes 0.
  write(undefined, ["z"], 0);
  write(0, ["other"], 1, "other");
  expect(
    stored(cache, "campaignPagination").map((list) => [list.nodes.length, list.totalCount]),
  ).toEqual([
    [4, 0],
    [1, 1],
  ]);
});

test("card information of one campaign is one record, and later answers add to it", () => {
  const cache = new InMemoryCache({ typePolicies });
  const write = (fields: string, info: Record<string, unknown>) =>
    cache.writeQuery({
      query: gql(`{ campaignCardInformations { campaignId ${fields} } }`),
      data: {
        campaignCardInformations: [{ __typename: "CampaignCardInfos", campaignId: "c1", ...info }],
      },
    });
  // Both answers carry the same campaignId, which is the record's key, so the second is merged
  // into what the first has stored.
  write("isFavorite", { isFavorite: true });
  write("minPrice", { minPrice: 5 });
  expect(cache.extract()['CampaignCardInfos:{"campaignId":"c1"}']).toMatchObject({
    isFavorite: true,
    minPrice: 5,
  });
});
