/*
 * Reduces the query's result to what a tab needs. Until data arrives, activeCount is 0 and hasMore
 * is false; later activeCount is the server's total, not the number loaded.
 */
import { listedEdges } from "../../../core/graphql/listedEdges";
import type { GatheringDashboardViewUserSessionsQuery } from "./SessionParticipationsList.generated";

interface UserSessionsResult {
  data: GatheringDashboardViewUserSessionsQuery | undefined;
  loading: boolean;
  fetchMore: (options: { variables: { skip: number } }) => Promise<unknown>;
}

/** The sessions that one tab has loaded so far, and how to go on. */
export const readUserSessionsPage = ({ data, loading, fetchMore }: UserSessionsResult) => {
  const page = data?.viewer?.gatheringSessionPagination;
  const items = listedEdges(page).map(({ node }) => node);
  return {
    activeCount: page?.totalCount ?? 0,
    items,
    loading,
    // The number loaded is the next offset: after 10 sessions it asks for skip 10.
    handleFetchMore: async () => {
      if (page?.pageInfo.hasNextPage) await fetchMore({ variables: { skip: items.length } });
    },
    hasMore: page?.pageInfo.hasNextPage ?? false,
  };
};
