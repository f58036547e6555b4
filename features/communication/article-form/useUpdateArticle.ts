import { useTranslation } from "react-i18next";
import { toast } from "../../../core/notices/toasts";
import { useFormatHtmlForQuery } from "../../../ui/wysiwyg/useFormatHtmlForQuery";
import {
  useArticleUpdateViewUpdateArticleAddAttachmentsMutation,
  useArticleUpdateViewUpdateArticleMutation,
  useArticleUpdateViewUpdateArticleRemoveAttachmentsMutation,
} from "./ArticleForm.generated";
import type { ArticleFormInput, ArticleFormValues } from "./articleFormSchema";
import { useChangedInput } from "../content-form/useChangedInput";
import { useSaveSteps } from "../content-form/useSaveSteps";

/** Saves an article step by step; a step that fails ends it. Tells whether all went well. */
export const useUpdateArticle = (articleId: string) => {
  const { t } = useTranslation("communication", { keyPrefix: "views.articleUpdateView" });
  const { formatHtmlForQuery } = useFormatHtmlForQuery();
  const [addAttachments] = useArticleUpdateViewUpdateArticleAddAttachmentsMutation();
  const [removeAttachments] = useArticleUpdateViewUpdateArticleRemoveAttachmentsMutation();
  const [updateArticle] = useArticleUpdateViewUpdateArticleMutation();

  const { saveAttachments, saveContent } = useSaveSteps("articleUpdateView");
  const withFiles = (attachmentIds: string[]) => ({
    variables: { articleId, input: { attachmentIds } },
  });

  const changedInput = useChangedInput();
  const held = ({ title, contentHTML, cover, category, cohort }: ArticleFormInput) => ({
    content: {
      title,
      contentHTML: formatHtmlForQuery(contentHTML),
      coverId: cover?.id,
      categoryId: category || null,
    },
    cohort,
  });

  return async (stored: ArticleFormInput, values: ArticleFormValues): Promise<boolean> => {
    const areAttachmentsSaved = await saveAttachments(
      stored.attachments,
      values.attachments,
      (ids) => addAttachments(withFiles(ids)),
      (ids) => removeAttachments(withFiles(ids)),
    );
    if (!areAttachmentsSaved) return false;
    const input = changedInput(held(stored), held(values));
    if (!(await saveContent(updateArticle({ variables: { articleId, input } })))) return false;
    toast.success(t("success"));
    return true;
  };
};
