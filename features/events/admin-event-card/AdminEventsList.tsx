import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { listedEdges } from "../../../core/graphql/listedEdges";
import { useRefreshStoredList } from "../../../core/graphql/useRefreshStoredList";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { QueryError } from "../../../ui/feedback/QueryError";
import { InfiniteList } from "../../../ui/lists/InfiniteList";
import { useGrowingList } from "../../../ui/lists/useGrowingList";
import type { GatheringAdminCurrentEventsViewQuery } from "./AdminEventCard.generated";
import { GatheringAdminCard } from "./GatheringAdminCard";

interface AdminEventsListProps {
  label: string;
  /** The list's query, which starts with the first ten events. */
  result: {
    data: GatheringAdminCurrentEventsViewQuery | undefined;
    loading: boolean;
    error?: unknown;
    refetch: () => unknown;
    fetchMore: (options: { variables: { skip: number } }) => Promise<unknown>;
  };
  empty: "adminCurrentEventsView" | "adminHistoryEventsView";
  emptyAction: ReactNode;
}

/** Events one under the other; more come as one scrolls. */
export const AdminEventsList = ({
  label,
  result: { data, loading, error, refetch, fetchMore },
  empty,
  emptyAction,
}: AdminEventsListProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: `views.${empty}.empty` });
  const page = data?.viewer?.company?.admin?.gatheringPagination;
  const gatherings = listedEdges(page).map(({ node }) => node);
  const more = useGrowingList({
    canLoad: Boolean(page?.pageInfo.hasNextPage),
    loadMore: () => fetchMore({ variables: { skip: gatherings.length } }),
  });
  // One that was just deleted goes before the list has been read anew.
  const shown = gatherings.filter(({ status }) => status !== "DELETED");
  useRefreshStoredList(Boolean(data), "gatheringPagination");

  if (error && !shown.length) return <QueryError onRetry={refetch} />;
  if (!shown.length && !loading)
    return (
      <EmptyState
        className="max-w-[400px] py-8"
        title={t("title")}
        message={t("description")}
        action={emptyAction}
      />
    );
  return (
    <InfiniteList
      aria-label={label}
      items={shown}
      renderItem={(gathering) => <GatheringAdminCard gathering={gathering} />}
      loading={loading || more.isLoadingMore}
      loadingCount={10}
      renderItemSkeleton={() => <GatheringAdminCard.Skeleton />}
      onEndReached={more.onEndReached}
      footer={more.hasFailed && <QueryError size="small" onRetry={more.retry} />}
    />
  );
};
