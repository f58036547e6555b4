/*
 * Draws one row of the article list and its placeholder. The link's `after` layer covers the whole
 * row, which makes the row clickable without wrapping the actions in a link. The actions stand in
 * a positioned element that comes later, so they lie above that layer and get their own clicks.
 */
import { Link } from "@tanstack/react-router";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { Text } from "../../../ui/text/Text";
import type { ArticleItemFragment } from "./AdminArticlesList.generated";
import { ArticleItemActions } from "./ArticleItemActions";

interface ArticleItemProps {
  article: ArticleItemFragment;
  highlightable: boolean;
  onArchive: (article: ArticleItemFragment) => void;
  onDelete: (articleId: string) => void;
  onEdit: (article: ArticleItemFragment) => void;
}

/**
 * `relative` makes the row the frame for the link's layer; without it the layer would spread over
 * some outer element.
 */
const rowClass =
  "relative flex min-h-16 items-center justify-between gap-4 border-b border-neutral-lighter py-2";

/** One article in the administrators' list. The whole row opens it, except for its actions. */
export const ArticleItem = ({ article, ...actions }: ArticleItemProps) => (
  <div className={`${rowClass} transition-colors hover:bg-neutral-lightest`}>
    <Link
      to="/admin/relation/articles/$articleId"
      params={{ articleId: article.id }}
      className="min-w-0 after:absolute after:inset-0"
    >
      <Text as="span" bold className="line-clamp-2 wrap-anywhere">
        {article.title}
      </Text>
    </Link>
    <div className="relative">
      <ArticleItemActions article={article} {...actions} />
    </div>
  </div>
);

/**
 * Shares the row's classes, so the minimum height and the border stay the same when the article
 * takes its place.
 */
export const ArticleItemSkeleton = () => (
  <div className={rowClass}>
    <div className="w-2/3 max-w-md">
      <Skeleton.Typography rows={[80]} />
    </div>
    <Skeleton className="size-8 rounded-full" />
  </div>
);
