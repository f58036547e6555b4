import { useTranslation } from "react-i18next";
import * as z from "zod/mini";
import { matchApiError } from "../../../core/errors/matchApiError";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import { CancelButton } from "../../../ui/forms/CancelButton";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { HeldFields } from "../../../ui/forms/HeldFields";
import { SubmitButton } from "../../../ui/forms/SubmitButton";
import { tellGone } from "../../../ui/forms/tellGone";
import { TextField } from "../../../ui/forms/TextField";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { Dialog } from "../../../ui/overlays/Dialog";
import { ToldError } from "../content-form/ToldError";
import { useNewsletterSendTestModalMutation } from "./NewsletterEditor.generated";
import type { NewsletterModalProps } from "./NewsletterSendModal";
import { usePreparedNewsletter } from "./usePreparedNewsletter";

/** Sends the newsletter to one address, to see what it looks like. */
export const NewsletterSendTestModal = ({
  opened,
  onOpenChange,
  ...newsletter
}: NewsletterModalProps) => {
  const { t } = useTranslation("communication", {
    keyPrefix: "components.newsletterSendTestModal",
  });
  const [sendTest] = useNewsletterSendTestModalMutation();
  // Closing the dialog ends its form, but not what the form has told.
  const attempt = useAttempt();
  const { prepare, forget } = usePreparedNewsletter(newsletter);
  const form = useSchemaForm({
    validationSchema: z.object({
      email: z
        .string()
        .check(
          z.minLength(1, { error: t("fields.email.errors.required"), abort: true }),
          z.email(t("fields.email.errors.invalidEmail")),
        ),
    }),
    defaultValues: { email: "" },
  });
  const close = () => {
    forget();
    onOpenChange(false);
  };

  const submit = async ({ email }: { email: string }) => {
    try {
      const id = await prepare();
      if (await newsletter.showChanged(id)) return close();
      const { data } = await sendTest({ variables: { newsletterId: id, email } });
      if (!data?.newsletterSendTest) throw new Error("The test was not sent");
      // Not closed before: what is typed until the other page shows would be lost.
      await newsletter.afterSubmit?.(id);
      close();
      toast.success(t("emailSent"));
    } catch (error) {
      if (error instanceof ToldError) return;
      matchApiError(error, {
        "newsletter/cohort-missing": () => toast.error(t("errors.cohort")),
        "newsletter/not-found": tellGone,
        default: () => toast.error(t("errors.generic")),
      });
    }
  };

  return (
    <Dialog opened={opened} onOpenChange={close} title={t("title")} description={t("description")}>
      <Form
        form={form}
        onValid={(values) => attempt(() => submit(values))}
        className="flex flex-col gap-8"
      >
        <HeldFields className="contents">
          <FormField name="email" label={t("fields.email.label")} required>
            <TextField
              type="email"
              autoComplete="email"
              placeholder={t("fields.email.placeholder")}
              className="w-full"
            />
          </FormField>
        </HeldFields>
        <div className="grid grid-cols-2 gap-4">
          <CancelButton onClick={close}>{t("buttons.cancel")}</CancelButton>
          <SubmitButton>{t("buttons.submit")}</SubmitButton>
        </div>
      </Form>
    </Dialog>
  );
};
