import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { AlertDialog } from "../../../ui/overlays/AlertDialog";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { useGatheringService } from "../admin-event-service/useGatheringService";
import { fullName } from "./fullName";
import { HeldTicketsList } from "./HeldTicketsList";
import { countPaid } from "./heldPrices";
import { PaidTicketsAlert } from "./PaidTicketsAlert";
import type { ParticipationAction } from "./participationAction";
import { useHeldNow } from "./useHeldNow";
import { useRemoval, type RemovalDialogProps } from "./useRemoval";

type Payload = Extract<ParticipationAction, { action: "REMOVE_INVITATION" }>["payload"];

const texts = "components.gatheringAdminParticipationsTableActionsModal.modal";

/** Takes somebody off a guest list that was made by hand. */
export const InvitationRemovalDialog = ({
  payload: { gatheringId, user },
  opened,
  onSuccess,
  onCancel,
}: RemovalDialogProps<Payload>) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.gatheringAdminParticipationsTableActionsModal.modal.invitation",
  });
  const { track } = useTracking();
  const { removeManuallyInvitedUsers } = useGatheringService();
  const removal = useRemoval();
  const username = fullName(user);
  // Who has registered since the list was read loses those places too.
  const { held = [], count = 0, readHeld } = useHeldNow({ gatheringId, user });
  const paidCount = countPaid(held);

  const remove = async () => {
    await removeManuallyInvitedUsers(gatheringId, [user.id]);
    track("a_gathering_remove-invitation-button_click", { event_id: gatheringId });
  };
  return (
    <AlertDialog
      opened={opened}
      onOpenChange={onCancel}
      onConfirm={() =>
        removal({
          user: username,
          remove,
          texts: paidCount > 0 ? "participations" : "invitation",
          count: paidCount,
          isPaid: paidCount > 0,
          onSuccess,
          readHeld,
        })
      }
      destructive
      title={t("removeInvitation")}
      description={t("description", { username })}
      descriptionHidden
      cancelText={t("cancelButton")}
      confirmText={t("removeButton")}
    >
      <div className="flex flex-col gap-4">
        <Text as="div">
          <Translation
            i18nKey={`gathering:${texts}.invitation.content`}
            values={{ username }}
            components={{ 1: <strong /> }}
          />
        </Text>
        {count > 0 && (
          <>
            <Text as="div">
              <Translation
                i18nKey={`gathering:${texts}.participations.contentPaid`}
                values={{ username }}
                count={count}
                components={{ 1: <strong /> }}
              />
            </Text>
            <HeldTicketsList held={held} count={count} />
          </>
        )}
        {paidCount > 0 && <PaidTicketsAlert count={paidCount} />}
      </div>
    </AlertDialog>
  );
};
