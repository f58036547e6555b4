/*
 * Loads articles page by page and shows them as an endless list, with dialogs for archiving and
 * deleting. The rows only name the article an action is meant for; that sets a piece of state
 * here, which opens the matching dialog. Cached articles appear at once while the server is asked
 * again.
 */
import { NetworkStatus } from "@apollo/client";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { listedEdges } from "../../../core/graphql/listedEdges";
import type { ArticlesPaginationFilterArgs } from "../../../core/graphql/types.generated";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { QueryError } from "../../../ui/feedback/QueryError";
import { InfiniteList } from "../../../ui/lists/InfiniteList";
import { useGrowingList } from "../../../ui/lists/useGrowingList";
import { useArticlesListQuery, type ArticleItemFragment } from "./AdminArticlesList.generated";
import { ArticleItem, ArticleItemSkeleton } from "./ArticleItem";
import { ModalArchiveArticle } from "./ModalArchiveArticle";
import { ModalDeleteArticle } from "./ModalDeleteArticle";

const pageSize = 20;

interface ArticlesListProps {
  filter: ArticlesPaginationFilterArgs;
  /** The articles can go to the front page from here. */
  highlightable: boolean;
}

export const ArticlesList = ({ filter, highlightable }: ArticlesListProps) => {
  const { t } = useTranslation("translation");
  const navigate = useNavigate();
  // Both this and `toDelete` also say whether their dialog is open: undefined means closed, and
  // closing sets it back.
  const [toArchive, setToArchive] = useState<ArticleItemFragment>();
  const [toDelete, setToDelete] = useState<string>();
  // Without `notifyOnNetworkStatusChange` there would be no render when more is being fetched, and
  // `isLoadingMore` would come too late for the skeletons.
  const { data, error, networkStatus, refetch, fetchMore } = useArticlesListQuery({
    variables: { take: pageSize, filter },
    fetchPolicy: "cache-and-network",
    notifyOnNetworkStatusChange: true,
  });
  const list = data?.articlesPagination;
  // An answer to a change moves an article to the other tab before the lists are read anew.
  const articles = listedEdges(list)
    .map(({ node }) => node)
    .filter(({ archivedAt }) => (archivedAt === null) === highlightable);
  const isLoadingMore = networkStatus === NetworkStatus.fetchMore;
  // A refresh in the background doesn't count as loading when there is already a list, so the rows
  // stay without skeletons among them.
  const isLoading = isLoadingMore || (networkStatus === NetworkStatus.loading && !list);
  // More is loaded only when nothing is under way, the last answer was no error and the server has
  // a next page.
  const more = useGrowingList({
    canLoad: !isLoading && !error && Boolean(list?.pageInfo.hasNextPage),
    // Skips as many articles as are shown, not as many as were fetched. If one of 20 has just been
    // archived, the server's list has lost it too, so skipping 19 continues at the right article;
    // skipping 20 would leave one out.
    loadMore: () => fetchMore({ variables: { skip: articles.length } }),
  });

  // The error replaces everything only if there is nothing to show. With a list at hand, a small
  // one appears below it instead.
  if (error && !list) return <QueryError onRetry={() => refetch()} />;
  return (
    <>
      {list?.totalCount === 0 ? (
        <EmptyState message={t("articles.emptyState.message")} />
      ) : (
        <InfiniteList
          aria-label={t("articles.title")}
          items={articles}
          wrapperClassName="gap-0"
          renderItem={(article) => (
            <ArticleItem
              article={article}
              highlightable={highlightable}
              onArchive={setToArchive}
              onDelete={setToDelete}
              onEdit={({ id }) =>
                void navigate({
                  to: "/admin/relation/articles/edit/$articleId",
                  params: { articleId: id },
                })
              }
            />
          )}
          loading={isLoading}
          loadingCount={pageSize}
          renderItemSkeleton={() => <ArticleItemSkeleton />}
          onEndReached={more.onEndReached}
        />
      )}
      {error && <QueryError size="small" onRetry={() => refetch()} />}
      {more.hasFailed && <QueryError size="small" onRetry={more.retry} />}
      <ModalArchiveArticle
        article={toArchive}
        open={toArchive !== undefined}
        onClose={() => setToArchive(undefined)}
      />
      <ModalDeleteArticle
        articleId={toDelete}
        open={toDelete !== undefined}
        onClose={() => setToDelete(undefined)}
      />
    </>
  );
};
