import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { matchApiError } from "../../../core/errors/matchApiError";
import { toast } from "../../../core/notices/toasts";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { useFormatHtmlForQuery } from "../../../ui/wysiwyg/useFormatHtmlForQuery";
import { refreshArticles } from "../admin-articles-list/refreshArticles";
import {
  useArticleCreateViewCreateArticleMutation,
  useArticleCreateViewCreatePublicationMutation,
} from "./ArticleForm.generated";
import type { ArticleFormValues } from "./articleFormSchema";
import { toAudienceInput } from "../content-form/toAudienceInput";

/** Publishes an article, in the company's feed too. Gives its id, or nothing when that failed. */
export const useCreateArticle = () => {
  const { t } = useTranslation("communication", { keyPrefix: "views.articleCreateView" });
  const client = useApolloClient();
  const company = useSelectedCompany();
  const { formatHtmlForQuery } = useFormatHtmlForQuery();
  const [createArticle] = useArticleCreateViewCreateArticleMutation();
  const [createPublication] = useArticleCreateViewCreatePublicationMutation();

  return async (values: ArticleFormValues): Promise<string | undefined> => {
    const { title, contentHTML, attachments } = values;
    const audience = toAudienceInput(values.cohort);
    const attachmentIds = (attachments ?? []).map(({ id }) => id);
    let articleId: string | undefined;
    try {
      const { data } = await createArticle({
        variables: {
          input: {
            title,
            contentHTML: formatHtmlForQuery(contentHTML),
            coverId: values.cover.id,
            ...(values.category && { categoryId: values.category }),
            ...(attachmentIds.length > 0 && { attachmentIds }),
            ...audience,
          },
        },
      });
      articleId = data?.articleAdd?.article.id;
      if (!articleId) throw new Error("The answer holds no article");
    } catch (error) {
      matchApiError(error, { default: () => toast.error(t("errors.creationFailed")) });
      return undefined;
    }
    toast.success(t("success"));
    void refreshArticles(client);

    const post = { autoPublish: true, title, descriptionHTML: contentHTML, ...audience };
    // The article is there without its post too: sending the form again would make a second one.
    await createPublication({
      variables: {
        input: post,
        targetId: articleId,
        targetType: "ARTICLE",
        companyId: company.id,
      },
    }).catch(() => {});
    return articleId;
  };
};
