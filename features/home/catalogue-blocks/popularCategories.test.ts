/*
 * Checks which tiles choosePopularCategories picks, and in what order, from a company's choice and
 * the catalogue's categories. Ids alone are compared, and those of chosen entries begin with
 * "chosen" so that the source of a tile can be seen.
 */
import { expect, test } from "vitest";
import { choosePopularCategories } from "./popularCategories";

const category = (id: string) => ({
  __typename: "Category" as const,
  id,
  name: id,
  iconUrl: null,
  backgroundImageUrl: null,
});
/**
 * A null among the chosen makes an entry for internal offers, without a target.
 */
const answer = (chosen: (string | null)[], others: string[]) => ({
  companyPagination: {
    __typename: "DiscoverPagination" as const,
    totalCount: chosen.length,
    nodes: chosen.map((id) => ({
      __typename: "Discover" as const,
      id: `chosen ${id}`,
      targetType: id ? ("CATEGORY" as const) : ("INTERNAL_OFFERS" as const),
      target: id ? { ...category(id), parent: null } : null,
    })),
  },
  catalog: {
    __typename: "Catalog" as const,
    id: "catalog",
    categoryPagination: {
      __typename: "CategoriesPagination" as const,
      totalCount: others.length,
      edges: others.map((id) => ({
        __typename: "CategoryEdge" as const,
        cursor: id,
        node: category(id),
      })),
    },
  },
  viewer: null,
});

// In the first row two are chosen, so one place is left: cinema is dropped as a duplicate, sport
// fills the place and travel is cut off.
test.each([
  [
    [null, "cinema"],
    ["cinema", "sport", "travel"],
    ["chosen null", "chosen cinema", "sport"],
  ],
  [["cinema", "sport", "travel", "books"], [], ["chosen cinema", "chosen sport", "chosen travel"]],
  [[], ["sport", "travel"], ["sport", "travel"]],
  [[], [], []],
])("of %j and %j the tiles are %j", (chosen, others, expected) => {
  expect(choosePopularCategories(answer(chosen, others)).map(({ id }) => id)).toEqual(expected);
});
