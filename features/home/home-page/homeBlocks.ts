/*
 * Decides from the company's customisation which blocks the home page shows. HomeView draws the
 * result and preloadHome fetches by it, so both follow the same choice.
 */
import type { HomeCustomisationBlockType } from "../../../core/graphql/types.generated";
import type { HomeViewBlocksFragment, HomeViewCompanyFragment } from "./HomePage.generated";

const block = (type: HomeCustomisationBlockType, id: string): HomeViewBlocksFragment => ({
  __typename: "HomeCustomisationBlock",
  id,
  type,
  label: null,
  hideOnMobile: false,
  hideOnTablet: false,
  hideOnDesktop: false,
});

/** The page of a company that has not made its own. */
export const defaultHomeBlocks: readonly HomeViewBlocksFragment[] = [
  block("SPOTLIGHT", "1"),
  block("BEST_DEALS", "best-deals"),
  block("CATALOG_CATEGORIES", "2"),
  block("ARTICLE_CATEGORIES", "3"),
  block("CONTACT_LIST", "4"),
  block("QUESTION_BOX", "5"),
  block("DOCUMENT_LIST", "6"),
];

type Customisation = NonNullable<HomeViewCompanyFragment["featureConfig"]>["homeCustomisation"];

export const chooseHomeBlocks = (
  customisation: Customisation | undefined,
): readonly HomeViewBlocksFragment[] => {
  // A company's own list is returned whole: hideBestDealBlock counts for the defaults alone. A
  // missing customisation, one that is off and an empty list all fall through to those.
  if (customisation?.isEnabled && customisation.blocks.length > 0) return customisation.blocks;
  return customisation?.hideBestDealBlock
    ? defaultHomeBlocks.filter(({ type }) => type !== "BEST_DEALS")
    : defaultHomeBlocks;
};
