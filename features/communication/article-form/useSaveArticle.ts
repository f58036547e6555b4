/*
 * Saves changes to an article that is already stored, for the update page and for a repeated
 * creation. Files are added and removed by mutations of their own, and the remaining fields go in
 * one update. `useSaveSteps` runs the three from the attachments before and after, and its boolean
 * is passed on to the caller.
 */
import { useFormatHtmlForQuery } from "../../../ui/wysiwyg/useFormatHtmlForQuery";
import {
  useArticleUpdateViewUpdateArticleAddAttachmentsMutation,
  useArticleUpdateViewUpdateArticleMutation,
  useArticleUpdateViewUpdateArticleRemoveAttachmentsMutation,
} from "./ArticleForm.generated";
import type { ArticleFormInput, ArticleFormValues } from "./articleFormSchema";
import { toAudienceInput, type StoredAudience } from "../../targeting/audience/toAudienceInput";
import { useSaveSteps } from "../content-form/useSaveSteps";

/** Saves a stored article step by step; a step that fails ends it. Tells whether all went well. */
export const useSaveArticle = () => {
  const { formatHtmlForQuery } = useFormatHtmlForQuery();
  const [addAttachments] = useArticleUpdateViewUpdateArticleAddAttachmentsMutation();
  const [removeAttachments] = useArticleUpdateViewUpdateArticleRemoveAttachmentsMutation();
  const [updateArticle] = useArticleUpdateViewUpdateArticleMutation();

  const saveSteps = useSaveSteps("articleUpdateView");
  return async (
    articleId: string,
    before: Pick<ArticleFormInput, "attachments">,
    values: ArticleFormValues,
    audience?: StoredAudience | null,
  ): Promise<boolean> => {
    // Adding and removing take variables of the same shape.
    const withFiles = (attachmentIds: string[]) => ({
      variables: { articleId, input: { attachmentIds } },
    });
    // Every field is sent, changed or not. An empty category becomes null, so taking the choice
    // away is sent and not left out.
    const input = {
      title: values.title,
      contentHTML: formatHtmlForQuery(values.contentHTML),
      coverId: values.cover.id,
      categoryId: values.category || null,
      ...toAudienceInput(values.cohort, audience),
    };
    // The steps are functions, so no mutation starts until `saveSteps` calls it.
    return saveSteps(before.attachments, values.attachments, {
      addFiles: (ids) => addAttachments(withFiles(ids)),
      removeFiles: (ids) => removeAttachments(withFiles(ids)),
      update: () => updateArticle({ variables: { articleId, input } }),
    });
  };
};
