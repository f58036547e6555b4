/*
 * Shows the article's title with either the administrator's actions or the like button beside it.
 * The title row is watched, and once it is out of sight the like button is told to become sticky.
 */
import { Suspense, useState } from "react";
import { patientLazy } from "../../../core/timing/patientLazy";
import { Text } from "../../../ui/text/Text";
import type { ArticleTitleFragment } from "./ArticleDetailPage.generated";
import { ArticleHeaderLike } from "./ArticleHeaderLike";
import type { OnToggleLike } from "./useArticleLike";
import { useIsInSight } from "./useIsInSight";

interface ArticleTitleProps {
  article: ArticleTitleFragment;
  onToggleLike: OnToggleLike;
  isAdminMode: boolean;
}

/**
 * The sticky heart in ArticleHeaderLike sits at top-26, which at 4 px a unit is the same 104 px,
 * so change the two together.
 */
const headerHeight = 104;

// Readers don't wait for what only administrators use.
const ArticleAdminActions = patientLazy(() => import("./ArticleAdminActions"));

export const ArticleTitle = ({ article, onToggleLike, isAdminMode }: ArticleTitleProps) => {
  // A state and not a ref: storing the element renders again, which hands it to useIsInSight after
  // a first render with null.
  const [row, setRow] = useState<HTMLElement | null>(null);
  const isInSight = useIsInSight(row, headerHeight);
  return (
    <div ref={setRow} className="flex min-h-11 items-start justify-between gap-4">
      <Text
        type="heading-1"
        as="h1"
        bold
        className="company-custom-font-content min-w-0 text-balance wrap-anywhere"
      >
        {article.title}
      </Text>
      {isAdminMode ? (
        // Their room, or the title would break anew.
        <Suspense fallback={<div className="w-19 shrink-0 md:w-32" />}>
          <ArticleAdminActions article={article} />
        </Suspense>
      ) : (
        <ArticleHeaderLike
          isLiked={article.isLikedByViewer}
          isSticky={!isInSight}
          onToggleLike={onToggleLike}
        />
      )}
    </div>
  );
};
