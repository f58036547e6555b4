/*
 * Asks before a post is deleted. Whether it is open is the caller's state, and onConfirm goes to
 * AlertDialog unchanged, so the dialog itself waits for the promise.
 */
import { useTranslation } from "react-i18next";
import { AlertDialog } from "../../../ui/overlays/AlertDialog";
import { Text } from "../../../ui/text/Text";

interface PublicationDeleteConfirmProps {
  opened: boolean;
  /**
   * Called on any change of the open state that the dialog reports, without its new value; opening
   * is left to the caller, through opened.
   */
  onClose: () => void;
  /** The dialog is busy meanwhile, and stays open after the answer false. */
  onConfirm: () => Promise<boolean>;
}

export const PublicationDeleteConfirm = ({
  opened,
  onClose,
  onConfirm,
}: PublicationDeleteConfirmProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "feed.admin.delete" });
  return (
    <AlertDialog
      destructive
      opened={opened}
      onOpenChange={onClose}
      title={t("title")}
      confirmText={t("submit")}
      cancelText={t("cancel")}
      onConfirm={onConfirm}
    >
      <Text>{t("warning")}</Text>
    </AlertDialog>
  );
};
