import { useState } from "react";
import { useController } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { Button } from "../../../ui/controls/Button";
import { Card } from "../../../ui/controls/Card";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { TextField } from "../../../ui/forms/TextField";
import { HeldFields } from "../../../ui/forms/HeldFields";
import { SubmittingContext } from "../../../ui/forms/SubmittingContext";
import { UnsavedFormQuestion } from "../../../ui/forms/UnsavedFormQuestion";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { WysiwygField } from "../../../ui/wysiwyg/WysiwygField";
import { NewsletterFormContentSelectorModal } from "../newsletter-content-cards/NewsletterFormContentSelectorModal";
import { NewsletterAudienceFields } from "./NewsletterAudienceFields";
import { NewsletterContents } from "./NewsletterContents";
import type { NewsletterFormFragment } from "./NewsletterEditor.generated";
import {
  longestSenderName,
  newsletterFormSchema,
  type NewsletterFormValues,
} from "./newsletterFormSchema";
import { NewsletterSendModal } from "./NewsletterSendModal";
import { NewsletterSendTestModal } from "./NewsletterSendTestModal";
import { useNewsletterActions } from "./useNewsletterActions";

interface NewsletterEditorProps {
  companyId: string;
  newsletter: NewsletterFormFragment | undefined;
  toValues: (newsletter: NewsletterFormFragment | undefined) => NewsletterFormValues;
  includesNotActivated: boolean;
  className: string | undefined;
}

export const NewsletterEditor = ({
  companyId,
  newsletter,
  toValues,
  includesNotActivated,
  className,
}: NewsletterEditorProps) => {
  const { t } = useTranslation("communication", { keyPrefix: "forms.newsletterForm" });
  // What is typed is never replaced by the answer to a save.
  const [{ defaultValues, version }, setShown] = useState(() => ({
    defaultValues: toValues(newsletter),
    version: 0,
  }));
  const form = useSchemaForm<NewsletterFormValues>({
    validationSchema: newsletterFormSchema(t),
    defaultValues,
  });
  const { field: contents } = useController({ control: form.control, name: "contents" });
  const { running, dialog, open, toSend, saveDraft, askToSend, askToTest } = useNewsletterActions(
    form,
    companyId,
    newsletter?.id,
    toValues,
    (values) => {
      form.reset(values);
      setShown({ defaultValues: values, version: version + 1 });
    },
  );
  const dialogProps = (which: typeof dialog) => ({
    opened: dialog === which,
    onOpenChange: () => open("none"),
  });

  return (
    <>
      <Form form={form} className={cn("flex flex-col gap-5", className)}>
        {/* A new newsletter's first save leads to a page of its own. */}
        <SubmittingContext value={!newsletter && running.includes("saving")}>
          <HeldFields className="flex flex-col gap-5">
            <Card className="flex flex-col gap-6">
              <FormField
                name="senderName"
                label={t("fields.senderName.label")}
                note={t("fields.senderName.note", { count: longestSenderName })}
                required
              >
                <TextField className="w-full" />
              </FormField>
              {defaultValues.senderEmail && (
                <FormField
                  name="senderEmail"
                  label={t("fields.senderEmail.label")}
                  note={t("fields.senderEmail.note")}
                >
                  <TextField readOnly className="w-full" inputClassName="text-neutral-medium" />
                </FormField>
              )}
              <FormField
                name="replyToEmail"
                label={t("fields.replyToEmail.label")}
                note={t("fields.replyToEmail.note")}
              >
                <TextField type="email" autoComplete="email" className="w-full" />
              </FormField>
            </Card>
            <Card className="flex flex-col gap-6">
              <NewsletterAudienceFields includesNotActivated={includesNotActivated} />
            </Card>
            <Card className="flex flex-col gap-6">
              <FormField name="subject" label={t("fields.subject.label")} required>
                <TextField className="w-full" />
              </FormField>
              <FormField name="headlineHTML" label={t("fields.content.label")} required>
                <WysiwygField
                  key={version}
                  email
                  noImage
                  noVideo
                  defaultValue={defaultValues.headlineHTML}
                />
              </FormField>
              <NewsletterContents contents={contents.value} onChange={contents.onChange} />
              <Button
                variant="stroke"
                iconLeft="PlusCircleOutline"
                className="self-start"
                onClick={() => open("content")}
              >
                {t("cta.addContent")}
              </Button>
            </Card>
          </HeldFields>
        </SubmittingContext>
        <div className="flex flex-wrap gap-3 max-sm:flex-col-reverse">
          <Button
            variant="stroke"
            color="neutral"
            className="sm:mr-auto"
            loading={running.includes("saving")}
            onClick={() => void saveDraft()}
          >
            {t("cta.saveDraft")}
          </Button>
          <Button
            variant="stroke"
            loading={running.includes("preparingTest")}
            onClick={() => void askToTest()}
          >
            {t("cta.sendTest")}
          </Button>
          <Button loading={running.includes("preparingSend")} onClick={() => void askToSend()}>
            {t("cta.send")}
          </Button>
        </div>
        <UnsavedFormQuestion staysAfterSaving={Boolean(newsletter)} />
      </Form>
      {!newsletter?.sentAt && (
        <>
          <NewsletterSendModal {...toSend} {...dialogProps("send")} />
          <NewsletterSendTestModal {...toSend} {...dialogProps("test")} />
          <NewsletterFormContentSelectorModal
            {...dialogProps("content")}
            onContentSelected={(content) => {
              contents.onChange([...form.getValues("contents"), content]);
              open("none");
            }}
          />
        </>
      )}
    </>
  );
};
