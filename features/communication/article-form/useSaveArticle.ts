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

/** Saves a stored article step by step; a step that fails ends it. Tells whether all went well. */
export const useSaveArticle = () => {
  const { formatHtmlForQuery } = useFormatHtmlForQuery();
  const [addAttachments] = useArticleUpdateViewUpdateArticleAddAttachmentsMutation();
  const [removeAttachments] = useArticleUpdateViewUpdateArticleRemoveAttachmentsMutation();
  const [updateArticle] = useArticleUpdateViewUpdateArticleMutation();

  const saveSteps = useSaveSteps("articleUpdateView");
  return async (
    articleId: string,
    storedAttachments: Attachments,
    values: ArticleFormValues,
    changed: Partial<ArticleFormValues>,
  ): Promise<boolean> => {
    const withFiles = (attachmentIds: string[]) => ({
      variables: { articleId, input: { attachmentIds } },
    });
    const input = {
      ...("title" in changed && { title: values.title }),
      ...("contentHTML" in changed && { contentHTML: formatHtmlForQuery(values.contentHTML) }),
      ...("cover" in changed && { coverId: values.cover.id }),
      ...("category" in changed && { categoryId: values.category || null }),
      ...("cohort" in changed && toAudienceInput(values.cohort)),
    };
    return saveSteps(storedAttachments, values.attachments, {
      addFiles: (ids) => addAttachments(withFiles(ids)),
      removeFiles: (ids) => removeAttachments(withFiles(ids)),
      update: () => updateArticle({ variables: { articleId, input } }),
    });
  };
};
