/*
 * Loads the article categories and lays out those that hold articles as a row of cards. An error
 * without data gives a retry, and data with nothing left after the filter gives the empty note.
 * Otherwise the list renders, with skeletons during the first load only.
 */
import { useTranslation } from "react-i18next";
import { EmptyNote } from "../../../ui/feedback/EmptyNote";
import { QueryError } from "../../../ui/feedback/QueryError";
import { HorizontalList } from "../../../ui/lists/HorizontalList";
import { ArticleCategoryCard } from "./ArticleCategoryCard";
import { FeedImage } from "../../../ui/pictures/pictures";
import {
  useArticleCategoriesCarouselQuery,
  type ArticleCategoriesCarouselCategoryFragment,
} from "./ArticleCards.generated";

interface ArticleCategoriesCarouselProps {
  onArticleCategoryClick?: (category: ArticleCategoriesCarouselCategoryFragment) => void;
  /** The page has just asked for them itself. */
  isPreloaded?: boolean;
  className?: string;
}

/** The categories that hold articles, side by side. */
export const ArticleCategoriesCarousel = ({
  onArticleCategoryClick,
  isPreloaded = false,
  className,
}: ArticleCategoriesCarouselProps) => {
  const { t } = useTranslation("translation");
  // With cache-and-network, cached categories show at once and are asked for again. After a
  // preload, cache-first spares that second request when the cache can answer.
  const { data, loading, error, refetch } = useArticleCategoriesCarouselQuery({
    fetchPolicy: isPreloaded ? "cache-first" : "cache-and-network",
  });
  // Data already on hand wins over an error, so a failed refetch leaves the cards in place.
  if (error && !data) return <QueryError size="small" onRetry={() => refetch()} />;

  // Counts of 3, 0 and 1 leave two cards. The empty check below looks at this filtered list, so
  // categories that are all without articles give the note as well.
  const categories = (data?.articleCategoriesPagination.edges ?? [])
    .map(({ node }) => node)
    .filter(({ articleCount }) => articleCount.totalCount !== 0);
  if (data && !categories.length)
    return <EmptyNote picture={FeedImage}>{t("articles.emptyState.message")}</EmptyNote>;
  return (
    <HorizontalList
      aria-label={t("articles.main.categories.header.title")}
      className={className}
      items={categories}
      loading={loading && !data}
      loadingCount={4}
      renderItemSkeleton={() => <ArticleCategoryCard.Skeleton />}
      renderItem={(category) => (
        <ArticleCategoryCard
          articleCategory={category}
          onClick={() => onArticleCategoryClick?.(category)}
        />
      )}
    />
  );
};
