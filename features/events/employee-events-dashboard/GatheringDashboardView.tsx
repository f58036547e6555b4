/*
 * Lays out the employee's events page: open events on top, then the tabs with the routed children
 * below, all inside a pull-to-refresh wrapper. One call of useOpenEvents supplies the cards, the
 * loading and failure flags and the paging callbacks, and from these the page picks the empty
 * state, an error or the list. Children are rendered in the non-empty branch alone.
 */
import { useApolloClient } from "@apollo/client/react";
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { useTrackOnMount } from "../../../core/analytics/useTracking";
import { refreshList } from "../../../core/graphql/refreshList";
import { Page } from "../../../frame/layout/Page";
import { QueryError } from "../../../ui/feedback/QueryError";
import { PullToRefresh } from "../../../ui/lists/PullToRefresh";
import { RouteTab } from "../../../ui/navigation/RouteTab";
import { RouteTabs } from "../../../ui/navigation/RouteTabs";
import { Text } from "../../../ui/text/Text";
import { EventsEmptyState } from "./EventsEmptyState";
import { GatheringOpenRegistrationEventsList } from "./GatheringOpenRegistrationEventsList";
import { useOpenEvents } from "./useOpenEvents";

/** The employee's events: those to join, and under the tabs those joined. */
export const GatheringDashboardView = ({ children }: { children: ReactNode }) => {
  const { t } = useTranslation("gathering", { keyPrefix: "views.gatheringDashboardView" });
  const client = useApolloClient();
  const events = useOpenEvents();
  useTrackOnMount("u_gathering_event-main-page_view");
  // Both paginations are named because isEmpty adds up their totals; refreshing one alone could
  // leave it resting on an old number.
  const refresh = () => refreshList(client, "gatheringPagination", "gatheringSessionPagination");

  // A first load that failed replaces the list, and its retry runs the whole query again. A failed
  // next page keeps the cards already there and puts its own retry below them. The arrow around
  // refetch keeps arguments of onRetry away from it, as refetch takes variables.
  const openEvents = () => {
    if (events.hasFailed) return <QueryError size="small" onRetry={() => events.refetch()} />;
    return (
      <>
        <GatheringOpenRegistrationEventsList
          loading={events.loading}
          gatherings={events.gatherings}
          onEndReached={events.more.onEndReached}
        />
        {events.more.hasFailed && <QueryError size="small" onRetry={events.more.retry} />}
      </>
    );
  };

  // Missing totals count as 0, so isEmpty is also true after a failed first load and hasFailed has
  // to be ruled out. With 0 open events and 2 participations both sections stay, and the list
  // shows its inline empty state. The first tab needs exact matching, as its path is the beginning
  // of the history path and it would look active there too.
  return (
    <PullToRefresh onRefresh={refresh}>
      <Page title={t("title")} backTo="/hub">
        {events.isEmpty && !events.hasFailed ? (
          <EventsEmptyState />
        ) : (
          <>
            <section className="flex min-w-0 flex-col gap-4">
              <Text type="heading-3" as="h2">
                {t("subtitle.openedSubscription")}
              </Text>
              {openEvents()}
            </section>
            <section className="flex min-w-0 flex-col gap-4 pt-2">
              <Text type="heading-3" as="h2">
                {t("subtitle.myParticipations")}
              </Text>
              {/* They stand far down the page, which stays where it is. */}
              <RouteTabs aria-label={t("subtitle.myParticipations")}>
                <RouteTab
                  to="/gathering/dashboard"
                  activeOptions={{ exact: true }}
                  resetScroll={false}
                >
                  {t("tabs.current")}
                </RouteTab>
                <RouteTab to="/gathering/dashboard/history" resetScroll={false}>
                  {t("tabs.history")}
                </RouteTab>
              </RouteTabs>
              {children}
            </section>
          </>
        )}
      </Page>
    </PullToRefresh>
  );
};
