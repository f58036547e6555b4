/*
 * Shows the fields for a question to the administrators and validates them before they reach
 * onSubmit. The category list feeds both the select and the validation schema, so what can be
 * chosen and what is accepted agree. The chosen category in turn decides whether the anonymity
 * switch is shown at all. Sending itself is left to the caller, whose promise keeps the form busy.
 */
import { useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { SupportWords } from "../../../frame/support/SupportWords";
import { Loader } from "../../../ui/controls/Loader";
import { Alert } from "../../../ui/feedback/Alert";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { HeldFields } from "../../../ui/forms/HeldFields";
import { NativeSelect } from "../../../ui/forms/inputs/NativeSelect";
import { TextArea } from "../../../ui/forms/inputs/TextArea";
import { SubmitButton } from "../../../ui/forms/SubmitButton";
import { UnsavedFormQuestion } from "../../../ui/forms/UnsavedFormQuestion";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { Translation } from "../../../ui/text/Translation";
import { AnonymityField } from "./AnonymityField";
import { faqQuestionSchema, type FaqQuestionValues } from "./faqQuestionSchema";
import type { FaqQuestionCategoryItemFragment } from "./QuestionBox.generated";

interface FaqQuestionFormProps {
  /**
   * May be empty, either while loading or because there are none; the loading flag tells the two
   * apart.
   */
  categories: readonly FaqQuestionCategoryItemFragment[];
  /** The categories are on their way. */
  loading: boolean;
  /** The form is busy until it settles, and shows its failure. */
  onSubmit: (values: FaqQuestionValues) => Promise<unknown>;
}

/**
 * While loading, the category label carries a loader. When loading ends with an empty list, a note
 * under the field says so. The question can still be typed then, but the form cannot be sent, as
 * the schema accepts no id outside the list.
 */
export const FaqQuestionForm = ({ categories, loading, onSubmit }: FaqQuestionFormProps) => {
  const { t } = useTranslation();
  // The schema is built anew from the current categories on each render, so an id that has dropped
  // out of the list no longer passes.
  const form = useSchemaForm<FaqQuestionValues>({
    validationSchema: faqQuestionSchema(
      t,
      categories.map(({ id }) => id),
    ),
    defaultValues: { category: "", question: "", anonymous: false },
  });
  // Subscribes to this one field, so that choosing another category renders the form again and
  // shows or hides the switch. Hiding it does not reset its value.
  const chosen = useWatch({ control: form.control, name: "category" });

  return (
    <Form form={form} onValid={onSubmit} className="flex flex-col gap-6">
      <UnsavedFormQuestion />
      <HeldFields className="contents">
        <FormField
          name="category"
          label={t("faq.form.category.title")}
          appendToLabel={loading && <Loader size="small" />}
          // Nobody should write at length first.
          note={!loading && !categories.length && t("faq.form.category.none")}
        >
          <NativeSelect
            options={categories.map(({ id, name }) => ({ value: id, label: name }))}
            placeholder={t("faq.form.category.select.questionCategories.placeholder")}
          />
        </FormField>
        <FormField
          name="question"
          label={t("faq.form.question.title")}
          note={t("faq.form.question.infos")}
        >
          <TextArea rows={6} placeholder={t("faq.form.question.placeholder")} />
        </FormField>
        {categories.find(({ id }) => id === chosen)?.anonymous && <AnonymityField />}
      </HeldFields>
      <Alert color="primary">
        <Translation i18nKey="faq.form.infoSupport" components={{ 1: <SupportWords /> }} />
      </Alert>
      <SubmitButton className="max-md:w-full md:self-start">
        {t("common.buttons.send")}
      </SubmitButton>
    </Form>
  );
};
