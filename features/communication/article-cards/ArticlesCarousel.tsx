/*
 * Loads articles and lays them out as a row of cards, with an optional limit and without the
 * article being read. What shows depends on the edges left after the cut: a retry on an error
 * without any, nothing or an empty note when the answer holds none, and the list otherwise.
 */
import { useTranslation } from "react-i18next";
import { listedEdges } from "../../../core/graphql/listedEdges";
import { EmptyNote } from "../../../ui/feedback/EmptyNote";
import { QueryError } from "../../../ui/feedback/QueryError";
import { HorizontalList } from "../../../ui/lists/HorizontalList";
import { FeedImage } from "../../../ui/pictures/pictures";
import { ArticleCard, type ArticleCardVariant } from "./ArticleCard";
import { useArticlesCarouselQuery } from "./ArticleCards.generated";

interface ArticlesCarouselProps {
  maxCount?: number;
  variant?: ArticleCardVariant;
  /** The article being read is left out. */
  currentArticleId?: string;
  /** The page has just asked for them itself. */
  isPreloaded?: boolean;
  className?: string;
}

/**
 * The card and its skeleton share these widths, so the row keeps its measure when articles replace
 * the placeholders.
 */
const cardWidth = { default: "w-48 lg:w-60", large: "w-67" };

/** The latest articles, side by side. */
export const ArticlesCarousel = ({
  maxCount,
  variant = "default",
  currentArticleId,
  isPreloaded = false,
  className,
}: ArticlesCarouselProps) => {
  const { t } = useTranslation("translation");
  // Options that aren't given are left out of the variables altogether. A maxCount of 4 and a
  // currentArticleId of "a1" give take 4 and a filter where the id is not "a1".
  const { data, loading, error, refetch } = useArticlesCarouselQuery({
    variables: {
      ...(maxCount !== undefined && { take: maxCount }),
      ...(currentArticleId && { filter: { id: { isNot: currentArticleId } } }),
    },
    fetchPolicy: isPreloaded ? "cache-first" : "cache-and-network",
  });
  // The limit is applied here too, in case more edges are on hand than were asked for. Without a
  // maxCount, slice(0, undefined) keeps them all.
  const edges = listedEdges(data?.articlesPagination).slice(0, maxCount);
  const isFirstLoad = loading && !data;

  if (error && !edges.length) return <QueryError size="small" onRetry={() => refetch()} />;
  // Beside an article being read the row simply disappears; elsewhere the reader is told that
  // there are no articles.
  if (data && !edges.length)
    return currentArticleId ? null : (
      <EmptyNote picture={FeedImage}>{t("articles.emptyState.message")}</EmptyNote>
    );
  return (
    <HorizontalList
      aria-label={t("articles.title")}
      className={className}
      items={edges.map(({ node }) => node)}
      loading={isFirstLoad}
      loadingCount={4}
      renderItemSkeleton={() => <ArticleCard.Skeleton className={cardWidth[variant]} />}
      renderItem={(article) => (
        <ArticleCard article={article} variant={variant} className={cardWidth[variant]} />
      )}
    />
  );
};
