import { analyticsInstance } from "../../../core/analytics/useTracking";
import { formatDate } from "../../../core/dates/dates";
import type { GatheringPublishMutation } from "../admin-event-service/AdminEventService.generated";
import { targetingModeAnalyticsLabel } from "../admin-event-service/targetingModeAnalyticsLabel";

type CreatedEvent = NonNullable<GatheringPublishMutation["gatheringPublish"]>["gathering"];

const day = (date: Date) => formatDate(date, "DD-MM-YYYY");

/** One event for the whole, and one for each of its sessions. */
export const trackCreation = (event: CreatedEvent, isPaidGatheringEnabled: boolean) => {
  const { id: event_id, name: event_name, sessions } = event;
  analyticsInstance.trackEvent("a_gathering_event_created", {
    event_id,
    event_name,
    event_participations_quota: event.maxTicketCount ?? 0,
    event_sessions_number: sessions.length,
    event_type: isPaidGatheringEnabled ? "paid" : "free",
    event_targeting: targetingModeAnalyticsLabel(event.access?.mode),
  });
  for (const session of sessions)
    analyticsInstance.trackEvent("a_gathering_session_created", {
      event_id,
      event_name,
      session_id: session.id,
      session_name: session.name,
      session_start_date: day(session.sessionStart),
      session_end_date: day(session.sessionEnd),
      session_registration_start_date: day(session.registrationStart),
      session_registration_end_date: day(session.registrationEnd),
      session_creation_origin: "from event creation",
      session_participations_quota: session.maxTicketCount ?? 0,
    });
};
