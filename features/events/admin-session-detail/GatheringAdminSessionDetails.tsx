/*
 * Picks one session out of its event and lays out its name, settings button, registration and
 * session dates, place, ticket count and tickets. The event comes from the same query that
 * refreshEvent refetches, so a change made through the settings button or the tickets flows back
 * in from here. If the session is missing or deleted, the page redirects instead of drawing.
 * Whether the session is cancelled or closed is worked out once here and handed down.
 */
import { Navigate } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { useNow } from "../../../core/timing/useNow";
import { cn } from "../../../ui/cn";
import { Tag } from "../../../ui/controls/Tag";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { hubEventsImage, registrationsImage } from "../../../ui/pictures/pictures";
import { Text } from "../../../ui/text/Text";
import { useAdminDashboardGatheringIdRouteQuery } from "../admin-event-detail/AdminEventDetail.generated";
import { GatheringAdminSessionDateCard } from "./GatheringAdminSessionDateCard";
import { GatheringAdminSessionSettingsButton } from "./GatheringAdminSessionSettingsButton";
import { isOver } from "./sessionActions";
import { SessionInfoCard } from "./SessionInfoCard";
import { SessionTickets } from "./SessionTickets";

interface GatheringAdminSessionDetailsProps {
  gatheringId: string;
  sessionId: string;
}

/** One session within the page of its event, which has read it. */
export const GatheringAdminSessionDetails = ({
  gatheringId,
  sessionId,
}: GatheringAdminSessionDetailsProps) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.gatheringAdminSessionDetails",
  });
  const now = useNow();
  const { data, previousData, loading } = useAdminDashboardGatheringIdRouteQuery({
    variables: { gatheringId },
  });
  // While a new result is on its way `data` can be undefined, and the previous one then keeps the
  // page and its open dialogs mounted. If there is no event, the loader shows during loading and
  // the empty state afterwards.
  const event = (data ?? previousData)?.gathering;
  if (!event) return loading ? <PageLoader /> : <EmptyState />;

  // Cancelled sessions stay in this list, as only deleted ones are dropped. Its length decides
  // whether a session is the only one: three sessions with one deleted count as 2.
  const active = event.sessions.filter(({ deletedAt }) => !deletedAt);
  const session = active.find(({ id }) => id === sessionId);
  // This is also where a just deleted session ends up once the refetched event marks it as
  // deleted. The first remaining session takes its place, or the dashboard if none is left.
  // Replacing the history entry keeps the back button from returning to an address that would
  // redirect again.
  if (!session)
    return active[0] ? (
      <Navigate
        to="/admin/gathering/$gatheringId/$sessionId"
        params={{ gatheringId, sessionId: active[0].id }}
        replace
        ignoreBlocker
      />
    ) : (
      <Navigate to="/admin/gathering/dashboard" replace ignoreBlocker />
    );

  // A cancelled event greys out its sessions too, but the tag below appears only for a session
  // with its own cancellation.
  const isCancelled = Boolean(session.cancelledAt) || event.status === "CANCELLED";
  // `||` rather than `??`, so that an empty custom location falls back to the address.
  const place = session.customLocation || session.address?.formattedAddress;
  // A maximum of null or 0 means no limit in the text below: 3 tickets with a maximum of 0 show as
  // a plain count of 3.
  const { currentTicketCount: current, maxTicketCount: max } = session;
  return (
    <div className="flex min-w-0 flex-col gap-4">
      <div className="flex items-center justify-between gap-4">
        <div className="flex min-w-0 flex-wrap items-center gap-x-3 gap-y-1">
          <Text
            type="heading-3"
            as="h2"
            className={cn("min-w-0 wrap-anywhere", isCancelled && "text-neutral-medium")}
          >
            {session.name}
          </Text>
          {session.cancelledAt && <Tag color="danger">{t("cancelled")}</Tag>}
        </div>
        <GatheringAdminSessionSettingsButton
          gatheringId={gatheringId}
          gatheringStatus={event.status}
          session={session}
          activeSessionCount={active.length}
        />
      </div>
      <div className="grid gap-4 lg:grid-cols-2">
        <GatheringAdminSessionDateCard
          title={t("registrations")}
          image={registrationsImage}
          start={session.registrationStart}
          end={session.registrationEnd}
          disabled={isCancelled}
        />
        <GatheringAdminSessionDateCard
          title={t("dates")}
          image={hubEventsImage}
          start={session.sessionStart}
          end={session.sessionEnd}
          disabled={isCancelled}
        />
      </div>
      {place && (
        <SessionInfoCard title={t("location")} icon="GeolocOutline">
          {place}
        </SessionInfoCard>
      )}
      <SessionInfoCard title={t("participations")} icon="TicketOutline">
        {max ? t("ticketCountLimit", { current, max }) : t("ticketCountNoLimit", { current })}
      </SessionInfoCard>
      <SessionTickets
        gatheringId={gatheringId}
        session={session}
        isCancelled={isCancelled}
        isClosed={isOver(session.registrationEnd, now)}
      />
    </div>
  );
};
