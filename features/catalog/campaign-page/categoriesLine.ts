/*
 * Joins the first three category names and counts the others from `totalCount`, so that edges
 * which were not loaded count too.
 */
import type { CampaignCategoriesFragment } from "./CampaignPage.generated";

const shown = 3;

/** "Cinema, Sport, Travel (+2)". */
export const categoriesLine = ({
  parentCategoriesPagination: { edges, totalCount },
}: CampaignCategoriesFragment): string => {
  const names = edges.slice(0, shown).map(({ node }) => node.name);
  return names.join(", ") + (totalCount > shown ? ` (+${totalCount - shown})` : "");
};
