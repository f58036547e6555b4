import i18next from "i18next";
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
  /** Reads the list of drafts anew. */
  readAnew: () => void;
}

export const NewsletterDeleteModal = ({
  newsletterId,
  onClose,
  readAnew,
}: NewsletterDeleteModalProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "newsletter.admin.actions.delete" });
  const { t: errorText } = useTranslation("errors");
  const [remove] = useNewsletterDeleteModalMutation();

  const confirm = async () => {
    if (!newsletterId) return false;
    try {
      await remove({ variables: { newsletterId } });
    } catch (error) {
      matchApiError(error, {
        // By somebody else, since the list was read.
        "newsletter/already-sent": () =>
          toast.error(i18next.t("communication:forms.newsletterForm.alreadySent")),
        default: () => toast.error(errorText("default")),
      });
      readAnew();
      return false;
    }
    readAnew();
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
