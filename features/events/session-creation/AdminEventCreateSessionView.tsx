/*
 * Shows the session form on a page of its own and stores what it hands over. save goes through
 * useCreateSession, which creates the session and, on a later try, changes the one it has created.
 * Tracking hangs on the creation itself, so a corrected second try isn't reported as another
 * session. A failure is answered according to its error code, and only a success reaches the toast
 * and onCreated.
 */
import { useTranslation } from "react-i18next";
import { useTracking, useTrackOnMount } from "../../../core/analytics/useTracking";
import { formatDate } from "../../../core/dates/dates";
import { matchApiError } from "../../../core/errors/matchApiError";
import { toast } from "../../../core/notices/toasts";
import { Page } from "../../../frame/layout/Page";
import { FormPanel } from "../../../ui/forms/FormPanel";
import { tellCancelled } from "../admin-event-service/tellCancelled";
import { useGatheringService } from "../admin-event-service/useGatheringService";
import type { GatheringSessionFormValues } from "../session-form/gatheringSessionFormValues";
import { GatheringSessionForm } from "../session-form-screen/GatheringSessionForm";
import { useCreateSession } from "./useCreateSession";

interface AdminEventCreateSessionViewProps {
  gatheringId: string;
  onCanceled: () => unknown;
  onCreated: () => unknown;
}

/**
 * Sent with the start as well as with the creation, so that both events carry the same origin.
 */
const origin = { session_creation_origin: "after event creation" };
/**
 * Dates are tracked as text, day first and with a 24-hour clock.
 */
const moment = (date: Date) => formatDate(date, "DD-MM-YYYY HH:mm");

/** Adds a session to a stored event. */
export const AdminEventCreateSessionView = ({
  gatheringId,
  onCanceled,
  onCreated,
}: AdminEventCreateSessionViewProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "views.adminEventCreateSessionView" });
  const { track } = useTracking();
  useTrackOnMount("a_gathering_session-creation_start", origin);
  const { isPaidGatheringEnabled } = useGatheringService();
  // Reads from the session that the server gave back, not from the form, since the ids and the
  // event's name are known only there. A session without a limit of tickets is tracked with a
  // quota of 0.
  const create = useCreateSession(gatheringId, (session) =>
    track("a_gathering_session_created", {
      event_id: session.gathering.id,
      event_name: session.gathering.name,
      session_id: session.id,
      session_name: session.name,
      session_start_date: moment(session.sessionStart),
      session_end_date: moment(session.sessionEnd),
      session_registration_start_date: moment(session.registrationStart),
      session_registration_end_date: moment(session.registrationEnd),
      session_participations_quota: session.maxTicketCount ?? 0,
      ...origin,
    }),
  );

  // The form calls this with valid values. Errors are handled here and not thrown on, so the form
  // sees a failed save as a call that has ended.
  const save = async (values: GatheringSessionFormValues) => {
    try {
      await create(values);
    } catch (error) {
      // The return matters: without it, the success message and onCreated would follow a failure.
      return matchApiError(error, {
        "gathering/forbidden-update": tellCancelled,
        "gathering-session-price/cannot-decrease-user-max-ticket-count": () =>
          toast.error(t("errors.cannotDecreaseUserMaxTicketCount")),
        default: () => toast.error(t("errors.default")),
      });
    }
    toast.success(t("success"));
    // Hands back what onCreated returns, so that a caller can wait for it if it is a promise.
    return onCreated();
  };

  return (
    <Page title={t("title")} backTo={`/admin/gathering/${gatheringId}`} width="form">
      <FormPanel heading={t("subtitle")}>
        <GatheringSessionForm
          onSubmit={save}
          onCancel={onCanceled}
          enablePriceInput={isPaidGatheringEnabled}
        />
      </FormPanel>
    </Page>
  );
};
