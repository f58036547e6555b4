/*
 * Sets up the form for both writing and changing an article: schema, starting values and
 * correction, with the fields themselves left to `ContentForm`. The category field is the one part
 * added for articles; the other actions pass through unchanged.
 */
import { useTranslation } from "react-i18next";
import { useCorrection } from "../../../ui/forms/useCorrection";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { ContentForm, type ContentActions } from "../content-form/ContentForm";
import { cohortKind } from "../../targeting/audience/toAudienceInput";
import { ArticleCategoryField } from "./ArticleCategoryField";
import {
  articleFormSchema,
  type ArticleFormInput,
  type ArticleFormValues,
} from "./articleFormSchema";

interface ArticleFormProps extends ContentActions<ArticleFormInput, ArticleFormValues> {
  /** The stored article; without it, a new one is written. */
  article?: ArticleFormInput;
}

/**
 * Starting values of a new article. The null cover and the empty title are refused by the schema,
 * so this cannot be sent as it stands; the empty category passes.
 */
const empty: ArticleFormInput = {
  title: "",
  contentHTML: "",
  category: "",
  attachments: [],
  cover: null,
  cohort: { mode: "ALL" },
};

export const ArticleForm = ({ article, read, ...actions }: ArticleFormProps) => {
  const { t } = useTranslation("communication", { keyPrefix: "forms.articleForm" });
  const form = useSchemaForm<ArticleFormInput, unknown, ArticleFormValues>({
    validationSchema: articleFormSchema(t),
    defaultValues: article ?? empty,
  });
  // `read` is taken out of the props because it is used here and not by `ContentForm`, which gets
  // the resulting `correct` instead.
  const correct = useCorrection(form, read, { cohort: cohortKind });
  return (
    <ContentForm
      {...actions}
      content="article"
      form={form}
      textField="contentHTML"
      correct={correct}
    >
      <ArticleCategoryField />
    </ContentForm>
  );
};
