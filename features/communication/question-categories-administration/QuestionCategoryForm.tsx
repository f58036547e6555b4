/*
 * Holds the fields shared by creating and changing a question category. The caller supplies the
 * starting values and a save function; the form validates, passes on the values along with the
 * changed ones, and leaves closing to useCloseSaved. A small query fetches the company's email
 * address for the note under the address field. The callers' save functions therefore report their
 * outcome and do not close anything themselves.
 */
import { useTranslation } from "react-i18next";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { CancelButton } from "../../../ui/forms/CancelButton";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { TextArea } from "../../../ui/forms/inputs/TextArea";
import { Toggle } from "../../../ui/forms/inputs/Toggle";
import { SubmitButton } from "../../../ui/forms/SubmitButton";
import { TextField } from "../../../ui/forms/TextField";
import { useCloseSaved } from "../../../ui/forms/useCloseSaved";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { Translation } from "../../../ui/text/Translation";
import { useQuestionCategoryFormQuery } from "./QuestionCategoriesAdministration.generated";
import { questionCategorySchema, type QuestionCategoryValues } from "./questionCategorySchema";

interface QuestionCategoryFormProps {
  /**
   * What is left out gets the form's own starting value. A name in here also marks the category as
   * an existing one.
   */
  defaultValues: Partial<QuestionCategoryValues>;
  /** Tells whether all is saved. The form is busy until then. */
  onSubmit: (
    values: QuestionCategoryValues,
    changed: Partial<QuestionCategoryValues>,
  ) => Promise<boolean>;
  /**
   * Used by the cancel button as well as after saving.
   */
  onClose: () => void;
}

/** For a new category and for changing one. */
export const QuestionCategoryForm = ({
  defaultValues,
  onSubmit,
  onClose,
}: QuestionCategoryFormProps) => {
  const { t } = useTranslation("adminCompany", { keyPrefix: "components.QuestionCategoryForm" });
  const { id: companyId } = useSelectedCompany();
  // Nothing waits for this answer. Until it arrives, or if it fails, the note is shown without an
  // address and the form works as usual.
  const { data } = useQuestionCategoryFormQuery({ variables: { companyId } });
  // The spread comes last, so the caller's values win: with just anonymous given, the texts stay
  // empty. A key passed as undefined would win too, which is why a caller should leave it out or
  // pass a string.
  const form = useSchemaForm<QuestionCategoryValues>({
    validationSchema: questionCategorySchema(t),
    defaultValues: {
      name: "",
      description: "",
      targetEmail: "",
      anonymous: true,
      ...defaultValues,
    },
  });
  const closeSaved = useCloseSaved(form, onClose);

  // The submit button reads its label from defaultValues and not from the typed name, so it does
  // not change while somebody types. A new category comes without a name and gets the create
  // label; a stored one gets the update label.
  return (
    <Form
      form={form}
      onValid={(values, changed) => closeSaved(() => onSubmit(values, changed))}
      className="flex flex-col gap-5"
    >
      <FormField name="name" label={t("fields.name.label")} required>
        <TextField placeholder={t("fields.name.placeholder")} autoComplete="off" />
      </FormField>
      <FormField name="description" label={t("fields.description.label")}>
        <TextArea rows={3} />
      </FormField>
      <FormField
        name="targetEmail"
        label={t("fields.email.label")}
        note={
          <Translation
            i18nKey="adminCompany:components.QuestionCategoryForm.fields.email.note"
            values={{ mail: data?.company?.email ?? "" }}
          />
        }
      >
        <TextField type="email" autoComplete="off" placeholder={t("fields.email.placeholder")} />
      </FormField>
      <div className="flex items-center justify-between gap-4">
        <label htmlFor="anonymous" className="font-bold">
          {t("fields.anonymous.label")}
        </label>
        <FormField name="anonymous" className="w-auto">
          <Toggle />
        </FormField>
      </div>
      <div className="mt-2 grid grid-cols-2 gap-4">
        <CancelButton onClick={onClose}>{t("cancel")}</CancelButton>
        <SubmitButton>{defaultValues.name ? t("update") : t("create")}</SubmitButton>
      </div>
    </Form>
  );
};
