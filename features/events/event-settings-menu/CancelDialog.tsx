import { useApolloClient } from "@apollo/client/react";
import { Link, useRouter } from "@tanstack/react-router";
import i18next from "i18next";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { matchApiError } from "../../../core/errors/matchApiError";
import { refreshList } from "../../../core/graphql/refreshList";
import { toast } from "../../../core/notices/toasts";
import { useNow } from "../../../core/timing/useNow";
import { AlertDialog } from "../../../ui/overlays/AlertDialog";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { tellIfCancelled } from "../admin-event-service/tellIfCancelled";
import { useCancelGatheringMutation } from "./EventSettingsMenu.generated";
import type { CancelDialogProps } from "./GatheringCancelModal";

const articleLink = (
  <Link
    to="/admin/relation/articles"
    target="_blank"
    className="font-semibold text-primary-dark underline underline-offset-2"
  />
);

const CancelDialog = ({ gathering, opened, onClose }: CancelDialogProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "components.gatheringCancelModal" });
  const { track } = useTracking();
  const client = useApolloClient();
  const router = useRouter();
  const [cancel] = useCancelGatheringMutation();
  const now = useNow();
  const { id, name, maxTicketCount, currentTicketCount, sessions } = gathering;
  const variant = sessions.some(({ registrationStart: start }) => start && start <= now)
    ? "stop"
    : "cancel";

  const confirm = async () => {
    try {
      await cancel({ variables: { gatheringId: id } });
    } catch (error) {
      // People may have registered, or somebody else cancelled it, since the page was read.
      if (await tellIfCancelled(client, id)) return true;
      matchApiError(error, {
        "gathering/paid-tickets": () => toast.error(t("paidTickets")),
        default: () => toast.error(i18next.t("errors:default")),
      });
      return false;
    }
    await refreshList(client, "gatheringPagination");
    toast.success(t("success"));
    track("a_gathering_event_canceled", {
      event_id: id,
      event_name: name,
      event_participations_quota: maxTicketCount ?? 0,
      event_participations_number: currentTicketCount,
      event_sessions_number: sessions.length,
      event_type: sessions.some(({ isPaid }) => isPaid) ? "paid" : "free",
    });
    void router.invalidate();
    return true;
  };

  return (
    <AlertDialog
      opened={opened}
      onOpenChange={onClose}
      onConfirm={confirm}
      destructive
      title={t(`${variant}.title`)}
      description={t("stop.unavailable")}
      descriptionHidden
      cancelText={t("cancelButton")}
      confirmText={t(`${variant}.confirmButton`)}
    >
      <div className="flex flex-col gap-3">
        <Text>{t(`${variant}.unavailable`)}</Text>
        {variant === "stop" && (
          <Text>
            <Translation
              i18nKey="gathering:components.gatheringCancelModal.stop.alert-mail"
              components={{ articleLink }}
            />
          </Text>
        )}
        <Text bold>{t("warning")}</Text>
      </div>
    </AlertDialog>
  );
};

export default CancelDialog;
