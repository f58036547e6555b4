/*
 * Lays out the sessions of a tab as a grid that loads more at its end, or says that there are
 * none. The caller owns the query; useGrowingList stands between its loader and the grid and keeps
 * track of a failed load.
 */
import { useTranslation } from "react-i18next";
import { QueryError } from "../../../ui/feedback/QueryError";
import { InfiniteGrid } from "../../../ui/lists/InfiniteGrid";
import { useGrowingList } from "../../../ui/lists/useGrowingList";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { GatheringSessionParticipationsCard } from "./GatheringSessionParticipationsCard";
import type { GatheringSessionParticipationsCardFragment } from "./SessionParticipationsList.generated";

interface GatheringUserSessionsProps {
  sessions: readonly GatheringSessionParticipationsCardFragment[];
  loading: boolean;
  /** None when everything is there. */
  onEndReached: (() => Promise<unknown>) | undefined;
  mode: "current" | "history";
}

/** The sessions of one tab, each with a way to its event. */
export const GatheringUserSessions = ({
  sessions,
  loading,
  onEndReached,
  mode,
}: GatheringUserSessionsProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "views.gatheringDashboardView" });
  const more = useGrowingList({
    canLoad: onEndReached !== undefined,
    // Being async, this gives a promise even when there is no loader.
    loadMore: async () => onEndReached?.(),
  });
  // An empty list that is still loading goes on to the grid, which shows skeletons; the message
  // would be premature then.
  if (!sessions.length && !loading)
    return (
      <Text className="py-4 text-neutral-medium">
        <Translation
          i18nKey={`gathering:views.gatheringUserSessions.${mode === "current" ? "emptyStateCurrent" : "emptyStateHistory"}`}
          components={{ 1: <strong /> }}
        />
      </Text>
    );
  // When a further load fails, the sessions already there stay, and the error with its retry goes
  // below them.
  return (
    <InfiniteGrid
      aria-label={t(`tabs.${mode}`)}
      wrapperClassName="md:grid-cols-2 lg:grid-cols-3 xl:grid-cols-4"
      items={sessions}
      renderItem={(session) => <GatheringSessionParticipationsCard session={session} />}
      loading={loading}
      loadingCount={10}
      renderItemSkeleton={() => <GatheringSessionParticipationsCard.Skeleton />}
      onEndReached={more.onEndReached}
      footer={more.hasFailed && <QueryError size="small" onRetry={more.retry} />}
    />
  );
};
