import { useTranslation } from "react-i18next";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { ContentForm, type SubmitState } from "../content-form/ContentForm";
import { publicationFormSchema, type PublicationFormValues } from "./publicationFormSchema";

interface PublicationFormProps {
  /** The stored post; without it, a new one is written. */
  publication?: PublicationFormValues;
  /** A post about a document has neither attachments nor a cover of its own. */
  isAboutDocument?: boolean;
  noCohort?: boolean;
  /** The form is busy until this settles. */
  onSuccess: (
    values: PublicationFormValues,
    state: SubmitState<PublicationFormValues, PublicationFormValues>,
  ) => Promise<void>;
  /** Of a stored post. */
  readText?: () => Promise<unknown>;
  onCancel: () => void;
}

const empty: PublicationFormValues = {
  title: "",
  descriptionHTML: "",
  attachments: [],
  cover: null,
  cohort: { mode: "ALL" },
};

export const PublicationForm = ({
  publication,
  isAboutDocument = false,
  noCohort = false,
  readText,
  ...actions
}: PublicationFormProps) => {
  const { t } = useTranslation("communication", { keyPrefix: "forms.publicationForm" });
  const form = useSchemaForm({
    validationSchema: publicationFormSchema(t),
    defaultValues: publication ?? empty,
  });
  return (
    <ContentForm
      {...actions}
      content="publication"
      form={form}
      textField="descriptionHTML"
      readText={readText}
      hasFiles={!isAboutDocument}
      hasAudience={!noCohort}
    />
  );
};
