/*
 * Asks for confirmation, then ends a session's registrations on the server and records it for
 * analytics. The question names the current moment as the end date, while tracking uses the end
 * that the server returns. As in the cancel modal, SessionAlertDialog runs `confirm` and turns its
 * outcome into a message.
 */
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { useNow } from "../../../core/timing/useNow";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import {
  useGatheringSessionRegistrationStopModalMutation,
  type GatheringSessionRegistrationStopModalFragment,
} from "./AdminSessionDetail.generated";
import { SessionAlertDialog, type SessionModalProps } from "./SessionAlertDialog";

/**
 * The "gathering:" prefix names the namespace for Translation. The `t` in the component is already
 * bound to that namespace and takes its keys without it.
 */
const texts = "gathering:components.gatheringSessionRegistrationStopModal";
const bold = { 1: <strong /> };

/** Asks before nobody can register any more. */
export const GatheringSessionRegistrationStopModal = ({
  session: { id, name },
  gatheringId,
  ...dialog
}: SessionModalProps<GatheringSessionRegistrationStopModalFragment>) => {
  const { t, i18n } = useTranslation("gathering");
  const { track } = useTracking();
  const [stop] = useGatheringSessionRegistrationStopModalMutation();
  // Follows useNow, so the date moves on while the dialog stands open, and is written in the
  // language of the interface rather than that of the browser.
  const endDate = new Intl.DateTimeFormat(i18n.language, {
    dateStyle: "long",
    timeStyle: "short",
  }).format(useNow());

  const confirm = async () => {
    const { data } = await stop({ variables: { gatheringSessionId: id } });
    const stopped = data?.gatheringSessionRegistrationStop?.gatheringSession;
    // Rejecting is how the dialog learns of a failure, so a missing session must throw before
    // anything is tracked.
    if (!stopped) throw new Error("The registrations were not stopped");
    track("a_gathering_session_registration_stopped", {
      event_id: gatheringId,
      session_id: stopped.id,
      session_name: name,
      session_end_date: stopped.registrationEnd.toISOString(),
    });
  };

  // Serves as both the hidden description and the first visible paragraph, so the two can't drift
  // apart.
  const description = (
    <Translation
      i18nKey={`${texts}.description`}
      values={{ sessionName: name }}
      components={bold}
    />
  );
  return (
    <SessionAlertDialog
      {...dialog}
      name="gatheringSessionRegistrationStopModal"
      gatheringId={gatheringId}
      sessionId={id}
      sessionName={name}
      onConfirm={confirm}
      errors={{ "gathering-session/forbidden-update": "cannotStop" }}
      description={description}
    >
      <div className="flex flex-col gap-3">
        <Text>{description}</Text>
        <Text>
          <Translation i18nKey={`${texts}.content`} values={{ endDate }} components={bold} />
        </Text>
        <Text bold>{t("components.gatheringSessionRegistrationStopModal.warning")}</Text>
      </div>
    </SessionAlertDialog>
  );
};
