/*
 * Asks for confirmation, cancels the session on the server and records it for analytics.
 * SessionAlertDialog runs `confirm`: if it resolves, the success message shows; if it rejects, the
 * dialog looks for the reason and picks an error text.
 */
import { useTracking } from "../../../core/analytics/useTracking";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import {
  useGatheringSessionCancelModalCancelSessionMutation,
  type GatheringSessionCancelModalSessionFragment,
} from "./AdminSessionDetail.generated";
import { SessionAlertDialog, type SessionModalProps } from "./SessionAlertDialog";

/** Asks before a session is called off. */
export const GatheringSessionCancelModal = ({
  session: { id, name, currentTicketCount },
  gatheringId,
  ...dialog
}: SessionModalProps<GatheringSessionCancelModalSessionFragment>) => {
  const { track } = useTracking();
  const [cancel] = useGatheringSessionCancelModalCancelSessionMutation();

  const confirm = async () => {
    const { data } = await cancel({ variables: { gatheringSessionId: id } });
    const cancelled = data?.gatheringSessionCancel?.gatheringSession;
    // An answer without a session counts as a failure. Without this throw the dialog would report
    // success and the tracking below would record a cancellation that the server never confirmed.
    if (!cancelled) throw new Error("The session was not cancelled");
    track("a_gathering_session_canceled", {
      event_id: gatheringId,
      session_id: cancelled.id,
      session_name: name,
      session_participants_number: cancelled.viewerTicketCount,
      session_participations_number: currentTicketCount,
    });
  };

  // Used twice: as the dialog's hidden description and as its visible body. The count is passed on
  // its own so that the text can follow singular and plural.
  const description = (
    <Translation
      i18nKey="gathering:components.gatheringSessionCancelModal.description"
      count={currentTicketCount}
      values={{ sessionName: name }}
      components={{ 1: <strong /> }}
    />
  );
  // The `errors` map leads from server codes to text keys: "gathering/paid-tickets" becomes
  // `errors.paidTickets` under this modal's own texts. Codes not listed get the default text.
  return (
    <SessionAlertDialog
      {...dialog}
      name="gatheringSessionCancelModal"
      gatheringId={gatheringId}
      sessionId={id}
      sessionName={name}
      onConfirm={confirm}
      errors={{
        "gathering-session/cannot-cancel-last": "cannotCancelLast",
        "gathering/paid-tickets": "paidTickets",
      }}
      description={description}
    >
      <Text as="div" className="whitespace-pre-line">
        {description}
      </Text>
    </SessionAlertDialog>
  );
};
