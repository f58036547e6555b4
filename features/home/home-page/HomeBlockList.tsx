import { Suspense, type ComponentType } from "react";
import type { HomeCustomisationBlockType } from "../../../core/graphql/types.generated";
import { cn } from "../../../ui/cn";
import { useRowsAtOnce } from "../../../ui/lists/useRowsAtOnce";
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
  blocks: readonly HomeViewBlocksFragment[];
  className?: string;
}

/** More than a phone shows before it is scrolled. */
const firstBlocks = 3;

export const HomeBlockList = ({ blocks, className }: HomeBlockListProps) => {
  const atOnce = useRowsAtOnce(blocks.length, firstBlocks);
  return (
    <div className={cn("grid grid-cols-12 gap-y-6 lg:gap-x-6 lg:gap-y-10", className)}>
      <Suspense>
        {blocks.slice(0, atOnce).map((block) => {
          const Block = blockOf[block.type];
          return Block && <Block key={block.id} config={block} />;
        })}
      </Suspense>
    </div>
  );
};
