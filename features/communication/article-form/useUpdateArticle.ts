/*
 * Saves an article in two stages, first the attachments and then the content, and stops at the
 * first that fails. `values` holds what to write, while `changed` only tells which content fields
 * to include. The success message belongs to this hook and appears once both stages are through.
 */
import { useTranslation } from "react-i18next";
import { toast } from "../../../core/notices/toasts";
import { useFormatHtmlForQuery } from "../../../ui/wysiwyg/useFormatHtmlForQuery";
import {
  useArticleUpdateViewUpdateArticleAddAttachmentsMutation,
  useArticleUpdateViewUpdateArticleMutation,
  useArticleUpdateViewUpdateArticleRemoveAttachmentsMutation,
} from "./ArticleForm.generated";
import type { ArticleFormValues } from "./articleFormSchema";
import type { Attachments } from "../content-form/attachments";
import { toAudienceInput } from "../content-form/toAudienceInput";
import { useSaveSteps } from "../content-form/useSaveSteps";

/** Saves an article step by step; a step that fails ends it. Tells whether all went well. */
export const useUpdateArticle = (articleId: string) => {
  const { t } = useTranslation("communication", { keyPrefix: "views.articleUpdateView" });
  const { formatHtmlForQuery } = useFormatHtmlForQuery();
  const [addAttachments] = useArticleUpdateViewUpdateArticleAddAttachmentsMutation();
  const [removeAttachments] = useArticleUpdateViewUpdateArticleRemoveAttachmentsMutation();
  const [updateArticle] = useArticleUpdateViewUpdateArticleMutation();

  const { saveAttachments, saveContent } = useSaveSteps("articleUpdateView");
  // Binds the article's id, so that adding and removing differ only in the mutation they call.
  const withFiles = (attachmentIds: string[]) => ({
    variables: { articleId, input: { attachmentIds } },
  });

  return async (
    storedAttachments: Attachments,
    values: ArticleFormValues,
    changed: Partial<ArticleFormValues>,
  ): Promise<boolean> => {
    // Takes the stored and the wanted attachments, with one function for the ids to add and one
    // for those to remove.
    const areAttachmentsSaved = await saveAttachments(
      storedAttachments,
      values.attachments,
      (ids) => addAttachments(withFiles(ids)),
      (ids) => removeAttachments(withFiles(ids)),
    );
    // The content is not sent when the attachments failed.
    if (!areAttachmentsSaved) return false;
    // Looks at whether a key is present, not at its value: `changed` of `{ category: "" }` gives
    // `{ categoryId: null }`, which is sent, while an absent title is left out and so not
    // overwritten.
    const input = {
      ...("title" in changed && { title: values.title }),
      ...("contentHTML" in changed && { contentHTML: formatHtmlForQuery(values.contentHTML) }),
      ...("cover" in changed && { coverId: values.cover.id }),
      ...("category" in changed && { categoryId: values.category || null }),
      ...("cohort" in changed && toAudienceInput(values.cohort)),
    };
    // The mutation starts as the argument is built, so this line has to stay behind the
    // attachments check.
    if (!(await saveContent(updateArticle({ variables: { articleId, input } })))) return false;
    toast.success(t("success"));
    return true;
  };
};
