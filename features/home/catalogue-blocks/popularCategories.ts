/*
 * Builds the variables for the popular categories query and picks at most three entries from its
 * answer. What the company has chosen comes first, in its order; categories of the catalogue fill
 * the places left, without repeating a chosen one.
 */
import type { HomeViewPopularCategoriesQuery } from "./HomeCatalogueBlocks.generated";

const popularCategoriesCount = 3;
/** Categories with such a tag never fill the tiles. */
const popularCategoriesExcludedTags = ["news"];

export const popularCategoriesVariables = (companyId: string) => ({
  filter: {
    targetType: { in: ["CATEGORY" as const, "INTERNAL_OFFERS" as const] },
    company: { id: { is: companyId } },
  },
  tags: popularCategoriesExcludedTags,
});

type Entry = Pick<
  HomeViewPopularCategoriesQuery["companyPagination"]["nodes"][number],
  "id" | "target"
>;

/** What the company has chosen, filled up with categories of the catalogue. */
export const choosePopularCategories = ({
  companyPagination,
  catalog,
}: HomeViewPopularCategoriesQuery): Entry[] => {
  const chosen = companyPagination.nodes.slice(0, popularCategoriesCount);
  // Entries without a category put undefined into the set, which matches no category's id.
  const ids = new Set(
    chosen.map(({ target }) => (target?.__typename === "Category" ? target.id : undefined)),
  );
  // A filler takes the category's id as its own, and a null parent gives its target the same shape
  // as a chosen one.
  const others = (catalog?.categoryPagination.edges ?? [])
    .filter(({ node }) => !ids.has(node.id))
    .map(({ node }) => ({ id: node.id, target: { ...node, parent: null } }));
  return [...chosen, ...others].slice(0, popularCategoriesCount);
};
