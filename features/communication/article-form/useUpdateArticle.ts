import { useTranslation } from "react-i18next";
import { matchApiError } from "../../../core/errors/matchApiError";
import { toast } from "../../../core/notices/toasts";
import { useFormatHtmlForQuery } from "../../../ui/wysiwyg/useFormatHtmlForQuery";
import {
  useArticleUpdateViewUpdateArticleAddAttachmentsMutation,
  useArticleUpdateViewUpdateArticleMutation,
  useArticleUpdateViewUpdateArticleRemoveAttachmentsMutation,
} from "./ArticleForm.generated";
import type { ArticleFormState } from "./ArticleForm";
import type { ArticleFormInput, ArticleFormValues } from "./articleFormSchema";
import { attachmentChanges, type Attachments } from "../content-form/attachments";
import { toAudienceInput } from "../content-form/toAudienceInput";

/** Saves an article step by step; a step that fails ends it. Tells whether all went well. */
export const useUpdateArticle = (articleId: string) => {
  const { t } = useTranslation("communication", { keyPrefix: "views.articleUpdateView" });
  const { formatHtmlForQuery } = useFormatHtmlForQuery();
  const [addAttachments] = useArticleUpdateViewUpdateArticleAddAttachmentsMutation();
  const [removeAttachments] = useArticleUpdateViewUpdateArticleRemoveAttachmentsMutation();
  const [updateArticle] = useArticleUpdateViewUpdateArticleMutation();

  const succeeds = async (step: Promise<unknown>, errorText: string): Promise<boolean> => {
    try {
      await step;
      return true;
    } catch (error) {
      matchApiError(error, { default: () => toast.error(t(`errors.${errorText}`)) });
      return false;
    }
  };

  const saveAttachments = async (before: Attachments, after: Attachments): Promise<boolean> => {
    const { added, removed } = attachmentChanges(before, after);
    const send = (attachmentIds: string[]) => ({
      variables: { articleId, input: { attachmentIds } },
    });
    return (
      (added.length === 0 ||
        (await succeeds(addAttachments(send(added)), "addAttachmentFailed"))) &&
      (removed.length === 0 ||
        (await succeeds(removeAttachments(send(removed)), "removeAttachmentFailed")))
    );
  };

  return async (
    stored: ArticleFormInput,
    values: ArticleFormValues,
    { haveAttachmentsChanged }: ArticleFormState,
  ): Promise<boolean> => {
    const { title, contentHTML, cover, category, attachments, cohort } = values;
    if (haveAttachmentsChanged && !(await saveAttachments(stored.attachments, attachments)))
      return false;
    const input = {
      title,
      contentHTML: formatHtmlForQuery(contentHTML),
      coverId: cover.id,
      categoryId: category || null,
      ...toAudienceInput(cohort),
    };
    const update = updateArticle({ variables: { articleId, input } });
    if (!(await succeeds(update, "updateFailed"))) return false;
    toast.success(t("success"));
    return true;
  };
};
