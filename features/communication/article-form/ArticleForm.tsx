import { useTranslation } from "react-i18next";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { ContentForm, type SubmitState } from "../content-form/ContentForm";
import { ArticleCategoryField } from "./ArticleCategoryField";
import {
  articleFormSchema,
  type ArticleFormInput,
  type ArticleFormValues,
} from "./articleFormSchema";

interface ArticleFormProps {
  /** The stored article; without it, a new one is written. */
  article?: ArticleFormInput;
  /** The form is busy until this settles. */
  onSuccess: (
    values: ArticleFormValues,
    state: SubmitState<ArticleFormInput, ArticleFormValues>,
  ) => Promise<void>;
  /** Of a stored article. */
  readText?: () => Promise<unknown>;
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

export const ArticleForm = ({ article, readText, ...actions }: ArticleFormProps) => {
  const { t } = useTranslation("communication", { keyPrefix: "forms.articleForm" });
  const form = useSchemaForm<ArticleFormInput, unknown, ArticleFormValues>({
    validationSchema: articleFormSchema(t),
    defaultValues: article ?? empty,
  });
  return (
    <ContentForm
      {...actions}
      content="article"
      form={form}
      textField="contentHTML"
      readText={readText}
    >
      <ArticleCategoryField />
    </ContentForm>
  );
};
