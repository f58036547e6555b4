/*
 * Draws the blocks of the home page in the order given, each by the component its type stands for.
 * The first two are drawn directly, and the rest are handed to BelowFold. Each component receives
 * its whole block as "config". A new kind of block needs an entry in the table, and the type check
 * on the table fails if a known kind has none.
 */
import { Suspense, type ComponentType } from "react";
import type { HomeCustomisationBlockType } from "../../../core/graphql/types.generated";
import { cn } from "../../../ui/cn";
import { BelowFold } from "../../../ui/lists/BelowFold";
import { HomeViewBestDealsBlock } from "../catalogue-blocks/HomeViewBestDealsBlock";
import { HomeViewPopularCategoriesBlock } from "../catalogue-blocks/HomeViewPopularCategoriesBlock";
import { HomeViewArticleCategoriesBlock } from "../communication-blocks/HomeViewArticleCategoriesBlock";
import { HomeViewArticlesBlock } from "../communication-blocks/HomeViewArticlesBlock";
import { HomeViewContactsBlock } from "../communication-blocks/HomeViewContactsBlock";
import { HomeViewDriveBlock } from "../communication-blocks/HomeViewDriveBlock";
import { HomeViewQuestionBoxBlock } from "../communication-blocks/HomeViewQuestionBoxBlock";
import { HomeViewSpotlightBlock } from "../spotlight/HomeViewSpotlightBlock";
import type { HomeViewBlocksFragment } from "./HomePage.generated";
import type { HomeBlockProps } from "./HomeViewBlock";

// The server may come to know other kinds; they draw nothing.
const blockOf: Partial<Record<string, ComponentType<HomeBlockProps>>> = {
  SPOTLIGHT: HomeViewSpotlightBlock,
  BEST_DEALS: HomeViewBestDealsBlock,
  CATALOG_CATEGORIES: HomeViewPopularCategoriesBlock,
  ARTICLE_CATEGORIES: HomeViewArticleCategoriesBlock,
  ARTICLE_LIST: HomeViewArticlesBlock,
  CONTACT_LIST: HomeViewContactsBlock,
  DOCUMENT_LIST: HomeViewDriveBlock,
  QUESTION_BOX: HomeViewQuestionBoxBlock,
} satisfies Record<HomeCustomisationBlockType, ComponentType<HomeBlockProps>>;

interface HomeBlockListProps {
  /**
   * The order counts, and so does the position: a block of an unknown kind among the first two
   * still uses up one of those places.
   */
  blocks: readonly HomeViewBlocksFragment[];
  className?: string;
}

/** What a phone shows before it is scrolled. */
const firstBlocks = 2;

/**
 * For an unknown type the lookup gives undefined, which React draws as nothing. The key is the
 * block's id, so a block keeps its state when the order changes within the same part.
 */
const draw = (block: HomeViewBlocksFragment) => {
  const Block = blockOf[block.type];
  return Block && <Block key={block.id} config={block} />;
};

/**
 * One boundary without a fallback spans both parts: if a block suspends and no nearer boundary
 * catches it, the grid stays empty until it is ready.
 */
export const HomeBlockList = ({ blocks, className }: HomeBlockListProps) => (
  <div className={cn("grid grid-cols-12 gap-y-6 lg:gap-x-6 lg:gap-y-10", className)}>
    <Suspense>
      {blocks.slice(0, firstBlocks).map(draw)}
      <BelowFold>{blocks.slice(firstBlocks).map(draw)}</BelowFold>
    </Suspense>
  </div>
);
