import { useEffect } from "react";
import { useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import * as z from "zod/mini";
import { NewsletterContentType } from "../../../core/graphql/types.generated";
import { Button } from "../../../ui/controls/Button";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { NativeSelect } from "../../../ui/forms/inputs/NativeSelect";
import type { SelectOption } from "../../../ui/forms/inputs/select/options";
import { SubmitButton } from "../../../ui/forms/SubmitButton";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { Dialog } from "../../../ui/overlays/Dialog";
import { ContentTargetField, noTarget } from "./ContentTargetField";
import type { ContentSelectorProps } from "./NewsletterFormContentSelectorModal";

interface SelectorOutput {
  contentType: NewsletterContentType;
  target: SelectOption;
}

interface SelectorInput {
  contentType: NewsletterContentType | "";
  target: SelectOption;
}

const types: NewsletterContentType[] = ["ARTICLE", "COMPANY_DOCUMENT", "PUBLICATION", "SUBVENTION"];

const ContentSelectorPanel = ({
  opened,
  onOpenChange,
  onContentSelected,
}: ContentSelectorProps) => {
  const { t } = useTranslation("communication", {
    keyPrefix: "forms.newsletterFormContentSelectorModal",
  });
  const form = useSchemaForm<SelectorInput, unknown, SelectorOutput>({
    validationSchema: z.object({
      contentType: z.enum(NewsletterContentType, t("chooseContentType.required")),
      target: z
        .object({ label: z.string(), value: z.string() })
        .check(z.refine(({ value }) => value !== "", t("chooseContent.required"))),
    }),
    defaultValues: { contentType: "", target: noTarget },
  });
  const contentType = useWatch({ control: form.control, name: "contentType" });
  const { setValue } = form;
  useEffect(() => setValue("target", noTarget), [contentType, setValue]);

  return (
    <Dialog
      opened={opened}
      onOpenChange={onOpenChange}
      title={t("title")}
      description={t("chooseContentType.placeholder")}
      descriptionHidden
    >
      <Form
        form={form}
        onValid={({ contentType: type, target }) => {
          onContentSelected({ contentType: type, contentId: target.value });
          // The next one is chosen anew.
          form.reset();
        }}
        className="flex flex-col gap-5"
      >
        <FormField name="contentType" label={t("chooseContentType.label")} required>
          <NativeSelect
            placeholder={t("chooseContentType.placeholder")}
            options={types.map((value) => ({
              value,
              label: t(`chooseContentType.options.${value}`),
            }))}
            className="w-full"
          />
        </FormField>
        <FormField name="target" label={t("chooseContent.label")} required>
          <ContentTargetField contentType={contentType} />
        </FormField>
        <div className="mt-3 grid grid-cols-2 gap-4">
          <Button variant="stroke" color="neutral" onClick={() => onOpenChange(false)}>
            {t("cta.cancel")}
          </Button>
          <SubmitButton>{t("cta.validate")}</SubmitButton>
        </div>
      </Form>
    </Dialog>
  );
};

export default ContentSelectorPanel;
