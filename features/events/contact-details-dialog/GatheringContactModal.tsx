/*
 * Reads the viewer's contact details and shows them in a dialog for editing. The query doesn't
 * depend on isOpen, so it starts as soon as this component is mounted.
 */
import { useTranslation } from "react-i18next";
import { Dialog } from "../../../ui/overlays/Dialog";
import { useGatheringContactModalQuery } from "./ContactDetailsDialog.generated";
import { GatheringContactForm } from "./GatheringContactForm";

interface GatheringContactModalProps {
  isOpen: boolean;
  onClose: () => void;
  /** The details have been saved. */
  onSubmited: () => void;
}

/** Asks how a person can be reached, with what is known of it. */
export const GatheringContactModal = ({
  isOpen,
  onClose,
  onSubmited,
}: GatheringContactModalProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "components.GatheringContactModal" });
  const { data, loading } = useGatheringContactModalQuery();
  const viewer = data?.viewer;
  // The key changes from undefined to the viewer's id when the answer arrives. React then mounts a
  // new form, which starts with the stored details instead of the empty ones.
  return (
    <Dialog opened={isOpen} onOpenChange={onClose} title={t("title")}>
      <GatheringContactForm
        key={viewer?.id}
        viewer={viewer}
        loading={loading}
        onClose={onClose}
        onSubmited={onSubmited}
      />
    </Dialog>
  );
};
