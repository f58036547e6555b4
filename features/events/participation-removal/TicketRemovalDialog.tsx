import { useId, useState } from "react";
import { useTranslation } from "react-i18next";
import { QuantityStepper } from "../../../ui/forms/inputs/QuantityStepper";
import { AlertDialog } from "../../../ui/overlays/AlertDialog";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { useGatheringService } from "../admin-event-service/useGatheringService";
import { fullName } from "./fullName";
import { PaidTicketsAlert } from "./PaidTicketsAlert";
import type { HeldTickets } from "./participationAction";
import { useHeldNow } from "./useHeldNow";
import { useRemoval, type RemovalDialogProps } from "./useRemoval";

const texts = "components.gatheringAdminParticipationsTableActionsModal.modal";
const bold = <strong />;

/** Takes back some or all of the tickets that somebody holds at one price. */
export const TicketRemovalDialog = ({
  payload,
  opened,
  onSuccess,
  onCancel,
}: RemovalDialogProps<HeldTickets>) => {
  const { user, sessionId, sessionName, priceId, priceName } = payload;
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.gatheringAdminParticipationsTableActionsModal.modal",
  });
  const { cancelRegistration } = useGatheringService();
  const removal = useRemoval();
  const [chosen, setChosen] = useState(payload.count);
  const stepperLabel = useId();
  const { held: heldNow, readHeld } = useHeldNow(payload);
  const held = heldNow?.flatMap(({ prices }) => prices).find(({ id }) => id === priceId) ?? payload;
  const { count, isPaid } = held;
  const quantity = Math.min(chosen, count);
  const question = (
    <Translation
      i18nKey={`gathering:${texts}.participation.content`}
      values={{ ticketLabel: priceName, user: fullName(user) }}
      components={{ 1: bold, 2: bold }}
    />
  );

  const confirm = () =>
    removal({
      user: fullName(user),
      texts: "participations",
      count: quantity,
      isPaid,
      onSuccess,
      readHeld,
      remove: () => cancelRegistration(sessionId, priceId, quantity, user.id),
    });
  return (
    <AlertDialog
      opened={opened}
      onOpenChange={onCancel}
      onConfirm={confirm}
      destructive
      title={t("invitation.removeParticipation")}
      description={question}
      descriptionHidden
      cancelText={t("participations.cancelButton")}
      confirmText={t("participations.removeButton")}
    >
      <div className="flex flex-col gap-4">
        <div className="rounded-lg bg-neutral-lightest p-4">
          <p className="font-semibold">{sessionName}</p>
          <ul className="list-inside list-disc">
            <li>
              <Translation
                i18nKey={`gathering:${texts}.participation.sessionContent`}
                values={{
                  ticketCount: count,
                  ticketLabel: priceName,
                  ticketPrice: payload.sessionPriceLabel,
                }}
                components={{ 1: bold }}
              />
            </li>
          </ul>
        </div>
        {count > 1 && (
          <div className="flex flex-wrap items-center justify-between gap-3">
            <span id={stepperLabel} className="font-semibold">
              <Translation
                i18nKey={`gathering:${texts}.participation.ticketWithdrawLabel`}
                components={{ 1: <span className="text-error" /> }}
              />
            </span>
            <QuantityStepper
              aria-labelledby={stepperLabel}
              min={1}
              max={count}
              value={quantity}
              onChange={setChosen}
            />
          </div>
        )}
        <hr className="border-neutral-lighter" />
        <Text as="div">{question}</Text>
        {isPaid && <PaidTicketsAlert count={quantity} />}
      </div>
    </AlertDialog>
  );
};
