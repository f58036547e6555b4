/*
 * Lays out an event's page inside GatheringAdminHeader: two cards of numbers, a card with the
 * chosen session, and a card with one of two tables of people. The choice of session and table
 * isn't kept in state here; it comes in as sessionId and tab, and the tabs are links that change
 * the address. Without a sessionId the session card and the table tabs are left out, while the
 * people's card stays.
 */
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { useTrackOnMount } from "../../../core/analytics/useTracking";
import { Card } from "../../../ui/controls/Card";
import { RouteTab } from "../../../ui/navigation/RouteTab";
import { RouteTabs } from "../../../ui/navigation/RouteTabs";
import { GatheringAdminParticipationsHeader } from "../participations-tables/GatheringAdminParticipationsHeader";
import { InvitedUsersTable } from "../participations-tables/InvitedUsersTable";
import { ParticipantTicketsTable } from "../participations-tables/ParticipantTicketsTable";
import type { GatheringAdminEventIdViewFragment } from "./AdminEventDetail.generated";
import { GatheringAdminHeader } from "./GatheringAdminHeader";
import { GatheringAdminParticipants } from "./GatheringAdminParticipants";
import { GatheringAdminTotalParticipations } from "./GatheringAdminTotalParticipations";

interface GatheringAdminEventIdViewProps {
  gathering: GatheringAdminEventIdViewFragment;
  /** None when all sessions were deleted. */
  sessionId: string | undefined;
  /**
   * Decides which table is shown: "participants" gives the tickets, "overview" the invited users.
   * The same value is written into the address as its search part.
   */
  tab: "overview" | "participants";
  /** The session shown. */
  children: ReactNode;
}

/**
 * Both rows of tabs link to this one route. A session tab changes the sessionId and keeps the tab;
 * a table tab changes the tab and keeps the sessionId.
 */
const sessionRoute = "/admin/gathering/$gatheringId/$sessionId";

/** An event from its numbers to its people, with one of its sessions in between. */
export const GatheringAdminEventIdView = ({
  gathering,
  sessionId,
  tab,
  children,
}: GatheringAdminEventIdViewProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "components" });
  const { id: gatheringId, name, sessions } = gathering;
  // Sent once for each mount. AdminEventDetailPage keys this view by the event's id, so going on
  // to another event mounts it anew and counts again. One paid session is enough for "paid": with
  // two free sessions and one paid, the event is told as paid.
  useTrackOnMount("a_gathering_event-detail-page_view", {
    event_id: gatheringId,
    event_name: name,
    event_type: sessions.some(({ isPaid }) => isPaid) ? "paid" : "free",
  });

  // The session tabs ignore the search when they look whether they are active, since the same
  // session stays chosen under either table. The table tabs must include it, because their two
  // addresses differ in nothing else. Switching keeps the scroll position, so the reader isn't
  // thrown back to the top of the page.
  return (
    <GatheringAdminHeader gathering={gathering}>
      <div className="grid gap-4 *:min-w-0 lg:grid-cols-2 md:gap-6">
        <GatheringAdminTotalParticipations gathering={gathering} />
        <GatheringAdminParticipants gathering={gathering} />
      </div>
      {sessionId && (
        <Card className="flex min-w-0 flex-col gap-5">
          {sessions.length > 1 && (
            <RouteTabs aria-label={t("adminParticipationsFilter.sessions.title")}>
              {sessions
                .filter(({ deletedAt }) => !deletedAt)
                .map((session) => (
                  <RouteTab
                    key={session.id}
                    to={sessionRoute}
                    params={{ gatheringId, sessionId: session.id }}
                    search={{ tab }}
                    activeOptions={{ exact: true, includeSearch: false }}
                    resetScroll={false}
                  >
                    {session.name}
                  </RouteTab>
                ))}
            </RouteTabs>
          )}
          {children}
        </Card>
      )}
      <Card className="flex min-w-0 flex-col gap-5">
        <GatheringAdminParticipationsHeader gathering={gathering} />
        {sessionId && (
          <RouteTabs aria-label={t("gatheringAdminParticipationsHeader.title")}>
            {(["overview", "participants"] as const).map((one) => (
              <RouteTab
                key={one}
                to={sessionRoute}
                params={{ gatheringId, sessionId }}
                search={{ tab: one }}
                activeOptions={{ exact: true, includeSearch: true }}
                resetScroll={false}
              >
                {t(
                  `adminParticipationsTable.tabView.${one === "overview" ? "overview" : "participations"}`,
                )}
              </RouteTab>
            ))}
          </RouteTabs>
        )}
        {tab === "participants" ? (
          <ParticipantTicketsTable gathering={gathering} />
        ) : (
          <InvitedUsersTable gathering={gathering} />
        )}
      </Card>
    </GatheringAdminHeader>
  );
};
