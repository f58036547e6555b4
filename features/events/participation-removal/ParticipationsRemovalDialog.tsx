import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { AlertDialog } from "../../../ui/overlays/AlertDialog";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { useGatheringService } from "../admin-event-service/useGatheringService";
import { fullName } from "./fullName";
import { HeldTicketsList } from "./HeldTicketsList";
import { countPaid, heldPrices } from "./heldPrices";
import { PaidTicketsAlert } from "./PaidTicketsAlert";
import type { HeldParticipations } from "./participationAction";
import { useHeldNow } from "./useHeldNow";
import { useRemoval, type RemovalDialogProps } from "./useRemoval";

const texts = "components.gatheringAdminParticipationsTableActionsModal.modal";

/** Takes back all that somebody holds at an event. */
export const ParticipationsRemovalDialog = ({
  payload: { gatheringId, user, listed, count: listedCount },
  opened,
  onSuccess,
  onCancel,
}: RemovalDialogProps<HeldParticipations>) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.gatheringAdminParticipationsTableActionsModal.modal",
  });
  const { track } = useTracking();
  const { cancelRegistrations } = useGatheringService();
  const removal = useRemoval();
  const username = fullName(user);
  const {
    held = heldPrices(listed),
    count = listedCount,
    readHeld,
  } = useHeldNow({ gatheringId, user });
  const paidCount = countPaid(held);

  const confirm = () =>
    removal({
      user: username,
      texts: "participations",
      count,
      isPaid: paidCount > 0,
      onSuccess,
      readHeld,
      remove: async () => {
        await cancelRegistrations(gatheringId, user.id);
        track("a_gathering_participation_removed", { event_id: gatheringId });
      },
    });
  return (
    <AlertDialog
      opened={opened}
      onOpenChange={onCancel}
      onConfirm={confirm}
      destructive
      title={t("invitation.removeParticipation")}
      description={t("participations.description", { username })}
      descriptionHidden
      cancelText={t("participations.cancelButton")}
      confirmText={t("participations.removeButton")}
    >
      <div className="flex flex-col gap-4">
        <Text as="div">
          <Translation
            i18nKey={`gathering:${texts}.participations.${paidCount > 0 ? "contentPaid" : "content"}`}
            values={{ username }}
            count={count}
            components={{ 1: <strong /> }}
          />
        </Text>
        <HeldTicketsList held={held} count={count} />
        {paidCount > 0 && <PaidTicketsAlert count={paidCount} />}
      </div>
    </AlertDialog>
  );
};
