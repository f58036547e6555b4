import { useTranslation } from "react-i18next";
import { QueryError } from "../../../ui/feedback/QueryError";
import { HorizontalList } from "../../../ui/lists/HorizontalList";
import { ArticleCategoryCard } from "./ArticleCategoryCard";
import {
  useArticleCategoriesCarouselQuery,
  type ArticleCategoriesCarouselCategoryFragment,
} from "./ArticleCards.generated";

interface ArticleCategoriesCarouselProps {
  onArticleCategoryClick?: (category: ArticleCategoriesCarouselCategoryFragment) => void;
  className?: string;
}

/** The categories that hold articles, side by side. */
export const ArticleCategoriesCarousel = ({
  onArticleCategoryClick,
  className,
}: ArticleCategoriesCarouselProps) => {
  const { t } = useTranslation("translation");
  const { data, loading, error, refetch } = useArticleCategoriesCarouselQuery({
    fetchPolicy: "cache-and-network",
  });
  if (error && !data) return <QueryError size="small" onRetry={() => refetch()} />;

  const categories = (data?.articleCategoriesPagination.edges ?? [])
    .map(({ node }) => node)
    .filter(({ articleCount }) => articleCount.totalCount !== 0);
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
