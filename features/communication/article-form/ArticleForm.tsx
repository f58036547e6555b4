import { useState } from "react";
import { useFormState } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { Button } from "../../../ui/controls/Button";
import { Card } from "../../../ui/controls/Card";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { SubmitButton } from "../../../ui/forms/SubmitButton";
import { TextField } from "../../../ui/forms/TextField";
import { UnsavedFormQuestion } from "../../../ui/forms/UnsavedFormQuestion";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { PictureSelectStockField } from "../../../ui/uploads/PictureSelectStockField";
import { WysiwygField } from "../../../ui/wysiwyg/WysiwygField";
import { CohortExportFeature } from "../../targeting/recipients-preview/cohortExportFeature";
import { AttachmentsField } from "../content-form/AttachmentsField";
import { AudienceFields } from "../content-form/AudienceFields";
import { ArticleCategoryField } from "./ArticleCategoryField";
import {
  articleFormSchema,
  type ArticleFormInput,
  type ArticleFormValues,
} from "./articleFormSchema";

export interface ArticleFormState {
  isDirty: boolean;
  haveAttachmentsChanged: boolean;
}

interface ArticleFormProps {
  /** The stored article; without it, a new one is written. */
  article?: ArticleFormInput;
  /** The form is busy until this settles. */
  onSuccess: (values: ArticleFormValues, state: ArticleFormState) => Promise<void>;
  onCancel: () => void;
}

const empty: ArticleFormInput = {
  title: "",
  contentHTML: "",
  category: "",
  attachments: [],
  cover: null,
  cohort: { mode: "ALL" },
};

export const ArticleForm = ({ article, onSuccess, onCancel }: ArticleFormProps) => {
  const { t } = useTranslation("communication", { keyPrefix: "forms.articleForm" });
  const [isUploading, setIsUploading] = useState(false);
  const form = useSchemaForm<ArticleFormInput, unknown, ArticleFormValues>({
    validationSchema: articleFormSchema(t),
    defaultValues: article ?? empty,
  });
  const { isDirty, dirtyFields, errors } = useFormState({ control: form.control });

  return (
    <Form
      form={form}
      onValid={(values) =>
        onSuccess(values, { isDirty, haveAttachmentsChanged: Boolean(dirtyFields.attachments) })
      }
      className="flex flex-col gap-5"
    >
      <Card className="flex flex-col gap-6">
        <ArticleCategoryField />
        <FormField name="title" label={t("fields.title.label")} required>
          <TextField placeholder={t("fields.title.placeholder")} className="w-full" />
        </FormField>
        <FormField name="contentHTML" label={t("fields.description.label")} required>
          <WysiwygField
            defaultValue={article?.contentHTML ?? ""}
            className={cn(
              "w-full rounded-lg border border-neutral-light",
              errors.contentHTML && "border-error",
            )}
          />
        </FormField>
        <AttachmentsField
          form="articleForm"
          uploadType="ARTICLE_ATTACHMENT"
          onUploadingChange={setIsUploading}
        />
      </Card>
      <Card className="flex flex-col gap-6">
        <FormField name="cover" label={t("fields.cover.label")} required>
          <PictureSelectStockField uploadType="ARTICLE_COVER" />
        </FormField>
        <AudienceFields form="articleForm" exportFeature={CohortExportFeature.ARTICLES} />
      </Card>
      <div className="flex flex-wrap justify-end gap-3 max-sm:*:flex-1">
        <Button variant="stroke" color="neutral" onClick={onCancel}>
          {t("buttons.cancel")}
        </Button>
        <SubmitButton disabled={isUploading}>
          {article ? t("buttons.update") : t("buttons.create")}
        </SubmitButton>
      </div>
      <UnsavedFormQuestion />
    </Form>
  );
};
