import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { matchApiError } from "../../../core/errors/matchApiError";
import { refetchShown } from "../../../core/graphql/refetchShown";
import { toast } from "../../../core/notices/toasts";
import { tellGone } from "../../../ui/forms/tellGone";
import { AlertDialog } from "../../../ui/overlays/AlertDialog";
import { ToldError } from "../content-form/ToldError";
import { useNewsletterSendModalMutation } from "./NewsletterEditor.generated";
import { useIsNewsletterSent } from "./useIsNewsletterSent";
import { usePreparedNewsletter, type NewsletterToSend } from "./usePreparedNewsletter";

export type NewsletterModalProps = NewsletterToSend & {
  opened: boolean;
  onOpenChange: (opened: boolean) => void;
};

/** The last question before a newsletter goes to its recipients. */
export const NewsletterSendModal = ({
  opened,
  onOpenChange,
  ...newsletter
}: NewsletterModalProps) => {
  const { t } = useTranslation("communication", { keyPrefix: "components.newsletterSendModal" });
  const client = useApolloClient();
  const [send] = useNewsletterSendModalMutation();
  const isSent = useIsNewsletterSent();
  const { prepare, forget } = usePreparedNewsletter(newsletter);

  const confirm = async () => {
    let id: string | undefined;
    try {
      id = await prepare();
      if (await newsletter.showChanged(id)) return true;
      const { data } = await send({ variables: { newsletterId: id } });
      if (!data?.newsletterSend) throw new Error("The newsletter was not sent");
    } catch (error) {
      if (error instanceof ToldError) return false;
      if (!id || !(await isSent(id))) {
        matchApiError(error, {
          "newsletter/cohort-missing": () => toast.error(t("errors.cohort")),
          "newsletter/not-found": tellGone,
          default: () => toast.error(t("errors.generic")),
        });
        return false;
      }
    }
    refetchShown(client, ["NewsletterTable"]);
    await newsletter.afterSubmit?.(id);
    toast.success(t("emailSent"));
    return true;
  };

  return (
    <AlertDialog
      opened={opened}
      onOpenChange={(open) => {
        forget();
        onOpenChange(open);
      }}
      title={t("title")}
      description={t("description")}
      cancelText={t("buttons.cancel")}
      confirmText={t("buttons.submit")}
      onConfirm={confirm}
    />
  );
};
