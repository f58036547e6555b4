import { useState } from "react";
import { useTranslation } from "react-i18next";
import { AlertDialog } from "../../../ui/overlays/AlertDialog";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";

export interface TicketToDelete {
  id: string;
  name: string;
  index: number;
}

interface PriceDeleteConfirmModalProps {
  ticket: TicketToDelete | undefined;
  onClose: () => void;
  /** With a promise, the dialog waits for it; false keeps it open. */
  onRemove: (ticket: TicketToDelete) => unknown;
}

const texts = "forms.gatheringSession.fields.price.form";

/** Asks before a stored ticket is taken out of its session. */
export const PriceDeleteConfirmModal = ({
  ticket,
  onClose,
  onRemove,
}: PriceDeleteConfirmModalProps) => {
  const { t } = useTranslation("gathering");
  // The dialog still names it while it closes.
  const [named, setNamed] = useState(ticket);
  if (ticket && ticket !== named) setNamed(ticket);
  const disclaimer = (
    <Translation
      i18nKey={`gathering:${texts}.deleteTicketDisclaimer`}
      values={{ name: named?.name }}
      components={{ 1: <strong /> }}
    />
  );
  return (
    <AlertDialog
      opened={Boolean(ticket)}
      onOpenChange={onClose}
      onConfirm={() => ticket && onRemove(ticket)}
      destructive
      title={t(`${texts}.deleteTicketTitle`)}
      description={disclaimer}
      descriptionHidden
      cancelText={t(`${texts}.cta.cancel`)}
      confirmText={t(`${texts}.cta.confirm`)}
    >
      <Text as="div">{disclaimer}</Text>
    </AlertDialog>
  );
};
