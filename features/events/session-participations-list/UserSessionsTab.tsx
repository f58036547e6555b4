/*
 * Queries a tab's sessions by status and hands them to the grid, ten at first. An error takes the
 * place of the list only while nothing has been loaded.
 */
import { QueryError } from "../../../ui/feedback/QueryError";
import { GatheringUserSessions } from "./GatheringUserSessions";
import { readUserSessionsPage } from "./readUserSessionsPage";
import { useGatheringDashboardViewUserSessionsQuery } from "./SessionParticipationsList.generated";

const statuses = {
  current: ["IN_PROGRESS", "UPCOMING"],
  history: ["COMPLETED"],
} as const;

/** What the person takes part in now, or has taken part in. */
export const UserSessionsTab = ({ mode }: { mode: keyof typeof statuses }) => {
  // With notifyOnNetworkStatusChange, Apollo also reports loading while a further page or a
  // refetch is under way.
  const result = useGatheringDashboardViewUserSessionsQuery({
    variables: { filter: { statuses: [...statuses[mode]] }, skip: 0, take: 10 },
    notifyOnNetworkStatusChange: true,
  });
  const { items, loading, hasMore, handleFetchMore } = readUserSessionsPage(result);
  if (result.error && !items.length)
    return <QueryError size="small" onRetry={() => result.refetch()} />;
  // The key remounts the list when the mode changes, so state doesn't pass between tabs.
  return (
    <GatheringUserSessions
      key={mode}
      mode={mode}
      sessions={items}
      loading={loading}
      onEndReached={hasMore ? handleFetchMore : undefined}
    />
  );
};
