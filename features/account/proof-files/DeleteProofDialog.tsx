/*
 * Asks for confirmation before a proof is deleted. It holds no state: the parent says whether it
 * is open and for which name, and does the deleting.
 */
import { useTranslation } from "react-i18next";
import { AlertDialog } from "../../../ui/overlays/AlertDialog";
import { Translation } from "../../../ui/text/Translation";

interface DeleteProofDialogProps {
  opened: boolean;
  /**
   * Missing as long as no proof has been picked for deletion.
   */
  name: string | null | undefined;
  /**
   * Called for whatever change of the open state the dialog reports, without regard to the new
   * state.
   */
  onClose: () => void;
  onConfirm: () => Promise<unknown>;
}

export const DeleteProofDialog = ({ opened, name, onClose, onConfirm }: DeleteProofDialogProps) => {
  // `t` adds the prefix to its keys; `Translation` below doesn't use this `t` and so takes the
  // full key.
  const { t } = useTranslation("account", { keyPrefix: "views.UserAccountProofsView.delete" });
  return (
    <AlertDialog
      opened={opened}
      onOpenChange={onClose}
      title={t("title")}
      description={
        <Translation
          i18nKey="account:views.UserAccountProofsView.delete.description"
          values={{ name }}
        />
      }
      cancelText={t("cancel")}
      confirmText={t("confirm")}
      destructive
      onConfirm={onConfirm}
    />
  );
};
