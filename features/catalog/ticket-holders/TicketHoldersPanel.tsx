/*
 * Puts the holder forms into a dialog and turns what they give into the shape its caller expects.
 * Everything but `opened` and `onSubmit` goes on to the forms unchanged.
 */
import { useTranslation } from "react-i18next";
import { Dialog } from "../../../ui/overlays/Dialog";
import { NamedTicketModal, type NamedTicketModalProps } from "./NamedTicketModal";

export interface TicketHoldersDialogProps extends Omit<NamedTicketModalProps, "onSubmit"> {
  opened: boolean;
  /** Days of birth are dates here, as the cart takes them. */
  onSubmit: (
    holders: { firstName: string; lastName: string; birthdate: Date | null }[],
  ) => Promise<void>;
}

/**
 * A day such as "1990-12-10" gets "T00:00" so that it is read as local midnight; the bare day
 * would be read as UTC and fall on the day before west of Greenwich. An empty day becomes null.
 */
const TicketHoldersPanel = ({ opened, onSubmit, ...props }: TicketHoldersDialogProps) => {
  const { t } = useTranslation();
  return (
    <Dialog
      opened={opened}
      onOpenChange={props.onClose}
      title={t("namedTicketModal.title")}
      description={t("namedTicketModal.description")}
      descriptionHidden
    >
      <NamedTicketModal
        {...props}
        onSubmit={(holders) =>
          onSubmit(
            holders.map(({ birthdate, ...holder }) => ({
              ...holder,
              birthdate: birthdate ? new Date(`${birthdate}T00:00`) : null,
            })),
          )
        }
      />
    </Dialog>
  );
};

export default TicketHoldersPanel;
