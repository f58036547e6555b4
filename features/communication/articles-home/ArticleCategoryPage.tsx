/*
 * Shows a category with its published articles in a grid that grows as the reader nears its end.
 * One query brings the category and the first page; `fetchMore` asks for further ones, and the
 * number of articles listed so far is the next offset. A failure without a category takes the
 * whole page, while a failed further page only adds a retry below the grid.
 */
import { NetworkStatus } from "@apollo/client";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { listedEdges } from "../../../core/graphql/listedEdges";
import { useRefreshStoredList } from "../../../core/graphql/useRefreshStoredList";
import { NotFoundPage } from "../../../frame/not-found/NotFoundPage";
import { PageColumn } from "../../../frame/layout/PageColumn";
import { MobileAppHeader } from "../../../frame/phone/MobileAppHeader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { InfiniteGrid } from "../../../ui/lists/InfiniteGrid";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { Text } from "../../../ui/text/Text";
import { useGrowingList } from "../../../ui/lists/useGrowingList";
import { ArticleCard } from "../article-cards/ArticleCard";
import { ArticleCategoryHeader } from "./ArticleCategoryHeader";
import { useUseArticleCategoryPageQuery } from "./ArticlesHome.generated";

const pageSize = 20;
/**
 * Not archived counts as published here. The constant sits outside the component, so each render
 * passes the same object.
 */
const published = { archivedAt: { is: null } };

/** The published articles of one category. */
export const ArticleCategoryPage = ({ articleCategoryId }: { articleCategoryId: string }) => {
  const { t } = useTranslation("translation");
  const { track } = useTracking();
  // The notifications make a refetch or further page render with its own network status, which
  // `isLoading` reads.
  const { data, error, networkStatus, refetch, fetchMore } = useUseArticleCategoryPageQuery({
    variables: { articleCategoryId, take: pageSize, filter: published },
    notifyOnNetworkStatusChange: true,
  });
  useRefreshStoredList(Boolean(data), "articlesPagination");
  const category = data?.articleCategory;
  // Any status but ready and error counts as loading, further pages included.
  const isLoading = networkStatus !== NetworkStatus.ready && networkStatus !== NetworkStatus.error;
  const list = category?.articlesPagination;
  const edges = listedEdges(list);
  // Zero before the first answer, so `canLoad` is false and nothing more is asked for yet.
  const totalCount = list?.totalCount ?? 0;
  const more = useGrowingList({
    canLoad: edges.length < totalCount,
    // Skips what is listed: with 20 articles shown, the next request starts at the 21st.
    loadMore: () => fetchMore({ variables: { skip: edges.length } }),
  });

  if (error && !category)
    return (
      <>
        <MobileAppHeader backToPrev="/home/articles" />
        <QueryError as="h1" onRetry={() => refetch()} />
      </>
    );
  // An answer has come and holds no category. The loading test keeps this page from showing before
  // the first answer.
  if (!category && !isLoading) return <NotFoundPage backTo="/home/articles" />;

  // Skeletons match what is still to come: of 45 articles with 40 listed, min(20, 5) gives 5.
  // Before the category is known, a full page of 20 is drawn.
  return (
    <>
      {category && <title>{`${category.name} · Plenvo`}</title>}
      <ArticleCategoryHeader name={category?.name} coverUrl={category?.cover?.file.url} />
      <PageColumn>
        {!category && <Skeleton.Typography type="heading-3" rows={[20]} />}
        {totalCount > 0 && (
          <Text type="heading-3" as="h2" bold>
            {t("articleCategories.articles.count", { count: totalCount })}
          </Text>
        )}
        <InfiniteGrid
          aria-label={category?.name}
          items={edges.map(({ node }) => node)}
          renderItem={(article) => (
            <ArticleCard
              article={article}
              onClick={() =>
                track("u_communication_article_click", {
                  article_id: article.id,
                  article_name: article.title,
                })
              }
            />
          )}
          loading={isLoading}
          loadingCount={category ? Math.min(pageSize, totalCount - edges.length) : pageSize}
          renderItemSkeleton={() => <ArticleCard.Skeleton />}
          onEndReached={more.onEndReached}
        />
        {more.hasFailed && <QueryError size="small" onRetry={more.retry} />}
      </PageColumn>
    </>
  );
};
