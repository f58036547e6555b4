import { useTranslation } from "react-i18next";
import { matchApiError } from "../../../core/errors/matchApiError";
import { toast } from "../../../core/notices/toasts";
import { AlertDialog } from "../../../ui/overlays/AlertDialog";
import { Text } from "../../../ui/text/Text";
import { useNewsletterDeleteModalMutation } from "./NewsletterDashboard.generated";

interface NewsletterDeleteModalProps {
  /** The draft to delete; the dialog is open while there is one. */
  newsletterId: string | undefined;
  onClose: () => void;
  onSuccess: () => void;
}

export const NewsletterDeleteModal = ({
  newsletterId,
  onClose,
  onSuccess,
}: NewsletterDeleteModalProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "newsletter.admin.actions.delete" });
  const { t: errorText } = useTranslation("errors");
  const [remove] = useNewsletterDeleteModalMutation();

  const confirm = async () => {
    if (!newsletterId) return false;
    try {
      await remove({ variables: { newsletterId } });
    } catch (error) {
      matchApiError(error, { default: () => toast.error(errorText("default")) });
      return false;
    }
    onSuccess();
    toast.success(t("toast.success"));
    return true;
  };

  return (
    <AlertDialog
      destructive
      opened={Boolean(newsletterId)}
      onOpenChange={onClose}
      title={t("title")}
      description={t("description")}
      descriptionHidden
      confirmText={t("button.delete")}
      cancelText={t("button.cancel")}
      onConfirm={confirm}
    >
      <Text>{t("description")}</Text>
    </AlertDialog>
  );
};
