/*
 * Sets up the form for both new and stored posts and leaves the fields and buttons to ContentForm.
 * The starting values come from the stored post or from the empty one, and the two flags take away
 * the parts a given post doesn't have.
 */
import { useTranslation } from "react-i18next";
import { useCorrection } from "../../../ui/forms/useCorrection";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { ContentForm, type ContentActions } from "../content-form/ContentForm";
import { cohortKind } from "../../targeting/audience/toAudienceInput";
import { publicationFormSchema, type PublicationFormValues } from "./publicationFormSchema";

interface PublicationFormProps extends ContentActions<
  PublicationFormValues,
  PublicationFormValues
> {
  /** The stored post; without it, a new one is written. */
  publication?: PublicationFormValues;
  /** A post about a document has neither attachments nor a cover of its own. */
  isAboutDocument?: boolean;
  /**
   * Leaves out the audience part, for a post that was stored without one.
   */
  noCohort?: boolean;
}

/**
 * A new post starts with the audience mode ALL, so hasAudience has a cohort to work on from the
 * beginning.
 */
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
  read,
  ...actions
}: PublicationFormProps) => {
  const { t } = useTranslation("communication", { keyPrefix: "forms.publicationForm" });
  const form = useSchemaForm({
    validationSchema: publicationFormSchema(t),
    defaultValues: publication ?? empty,
  });
  // read is taken out of the other actions above, so it goes to the correction and isn't passed to
  // ContentForm.
  const correct = useCorrection(form, read, { cohort: cohortKind });
  return (
    <ContentForm
      {...actions}
      content="publication"
      form={form}
      textField="descriptionHTML"
      correct={correct}
      hasFiles={!isAboutDocument}
      hasAudience={!noCohort}
    />
  );
};
