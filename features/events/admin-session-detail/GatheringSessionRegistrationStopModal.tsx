import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { matchApiError } from "../../../core/errors/matchApiError";
import { toast } from "../../../core/notices/toasts";
import { useNow } from "../../../core/timing/useNow";
import { AlertDialog } from "../../../ui/overlays/AlertDialog";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import {
  useGatheringSessionRegistrationStopModalMutation,
  type GatheringSessionRegistrationStopModalFragment,
} from "./AdminSessionDetail.generated";
import type { SessionModalProps } from "./GatheringSessionCancelModal";

const texts = "gathering:components.gatheringSessionRegistrationStopModal";
const bold = { 1: <strong /> };

/** Asks before nobody can register any more. */
export const GatheringSessionRegistrationStopModal = ({
  session: { id, name },
  gatheringId,
  open,
  onClose,
}: SessionModalProps<GatheringSessionRegistrationStopModalFragment>) => {
  const { t, i18n } = useTranslation("gathering", {
    keyPrefix: "components.gatheringSessionRegistrationStopModal",
  });
  const { track } = useTracking();
  const [stop] = useGatheringSessionRegistrationStopModalMutation();
  const endDate = new Intl.DateTimeFormat(i18n.language, {
    dateStyle: "long",
    timeStyle: "short",
  }).format(useNow());

  const confirm = async () => {
    try {
      const { data } = await stop({ variables: { gatheringSessionId: id } });
      const stopped = data?.gatheringSessionRegistrationStop?.gatheringSession;
      if (!stopped) throw new Error("The registrations were not stopped");
      track("a_gathering_session_registration_stopped", {
        event_id: gatheringId,
        session_id: stopped.id,
        session_name: name,
        session_end_date: stopped.registrationEnd.toISOString(),
      });
    } catch (error) {
      matchApiError(error, {
        "gathering-session/forbidden-update": () => toast.error(t("errors.cannotStop")),
        default: () => toast.error(t("errors.default")),
      });
      return false;
    }
    toast.success(<Translation i18nKey={`${texts}.success`} values={{ sessionName: name }} />);
    return true;
  };

  const description = (
    <Translation
      i18nKey={`${texts}.description`}
      values={{ sessionName: name }}
      components={bold}
    />
  );
  return (
    <AlertDialog
      opened={open}
      onOpenChange={onClose}
      onConfirm={confirm}
      destructive
      title={t("title")}
      description={description}
      descriptionHidden
      cancelText={t("buttons.cancel")}
      confirmText={t("buttons.submit")}
    >
      <div className="flex flex-col gap-3">
        <Text>{description}</Text>
        <Text>
          <Translation i18nKey={`${texts}.content`} values={{ endDate }} components={bold} />
        </Text>
        <Text bold>{t("warning")}</Text>
      </div>
    </AlertDialog>
  );
};
