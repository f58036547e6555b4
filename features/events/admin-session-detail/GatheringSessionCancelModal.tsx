import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { matchApiError } from "../../../core/errors/matchApiError";
import { refetchShown } from "../../../core/graphql/refetchShown";
import { toast } from "../../../core/notices/toasts";
import { AlertDialog } from "../../../ui/overlays/AlertDialog";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import {
  useGatheringSessionCancelModalCancelSessionMutation,
  type GatheringSessionCancelModalSessionFragment,
} from "./AdminSessionDetail.generated";

export interface SessionModalProps<Session> {
  session: Session;
  gatheringId: string;
  open: boolean;
  onClose: () => void;
}

const texts = "gathering:components.gatheringSessionCancelModal";

/** Asks before a session is called off. */
export const GatheringSessionCancelModal = ({
  session: { id, name, currentTicketCount },
  gatheringId,
  open,
  onClose,
}: SessionModalProps<GatheringSessionCancelModalSessionFragment>) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.gatheringSessionCancelModal",
  });
  const client = useApolloClient();
  const { track } = useTracking();
  const [cancel] = useGatheringSessionCancelModalCancelSessionMutation();

  const confirm = async () => {
    try {
      const { data } = await cancel({ variables: { gatheringSessionId: id } });
      const cancelled = data?.gatheringSessionCancel?.gatheringSession;
      if (!cancelled) throw new Error("The session was not cancelled");
      track("a_gathering_session_canceled", {
        event_id: gatheringId,
        session_id: cancelled.id,
        session_name: name,
        session_participants_number: cancelled.viewerTicketCount,
        session_participations_number: currentTicketCount,
      });
    } catch (error) {
      matchApiError(error, {
        "gathering-session/cannot-cancel-last": () => toast.error(t("errors.cannotCancelLast")),
        default: () => toast.error(t("errors.default")),
      });
      return false;
    }
    toast.success(<Translation i18nKey={`${texts}.success`} values={{ sessionName: name }} />);
    // The event has fewer participants now.
    refetchShown(client, ["AdminDashboardGatheringIdRoute"]);
    return true;
  };

  const description = (
    <Translation
      i18nKey={`${texts}.description`}
      count={currentTicketCount}
      values={{ sessionName: name }}
      components={{ 1: <strong /> }}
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
      <Text as="div" className="whitespace-pre-line">
        {description}
      </Text>
    </AlertDialog>
  );
};
