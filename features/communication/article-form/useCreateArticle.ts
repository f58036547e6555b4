/*
 * Creates an article and then the feed post about it, in that order because the post needs the
 * article's id. Each of the two keeps its own draft through `useDraftOnce`, so a failed post does
 * not lead to a second article. Failures end in one place, where the step reached decides the
 * message, and the caller gets undefined.
 */
import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { matchApiError } from "../../../core/errors/matchApiError";
import { useDraftOnce } from "../../../core/graphql/useDraftOnce";
import { toast } from "../../../core/notices/toasts";
import { useFormatHtmlForQuery } from "../../../ui/wysiwyg/useFormatHtmlForQuery";
import { refreshArticles } from "../admin-articles-list/refreshArticles";
import { toAudienceInput } from "../../targeting/audience/toAudienceInput";
import { ToldError } from "../content-form/ToldError";
import { useArticleCreateViewCreateArticleMutation } from "./ArticleForm.generated";
import type { ArticleFormValues } from "./articleFormSchema";
import { useSaveArticle } from "./useSaveArticle";
import { useTellOfArticle } from "./useTellOfArticle";

/**
 * Publishes an article, in the company's feed too. Gives its id once both are there: after a failure,
 * the next try goes on with what is there already.
 */
export const useCreateArticle = () => {
  const { t } = useTranslation("communication", { keyPrefix: "views.articleCreateView" });
  const client = useApolloClient();
  const { formatHtmlForQuery } = useFormatHtmlForQuery();
  const [createArticle] = useArticleCreateViewCreateArticleMutation();
  const saveArticle = useSaveArticle();
  const tellOfArticle = useTellOfArticle();

  // The first function creates the article and gives its id. The second gets that id, the new
  // values and those already held, and saves the article through `saveArticle` instead of creating
  // another.
  const article = useDraftOnce(
    async ({ title, contentHTML, cover, category, attachments, cohort }: ArticleFormValues) => {
      // Empty choices are left out of the input: category `""` adds no `categoryId`, and an empty
      // list adds no `attachmentIds`.
      const attachmentIds = (attachments ?? []).map(({ id }) => id);
      const { data } = await createArticle({
        variables: {
          input: {
            title,
            contentHTML: formatHtmlForQuery(contentHTML),
            coverId: cover.id,
            ...(category && { categoryId: category }),
            ...(attachmentIds.length > 0 && { attachmentIds }),
            ...toAudienceInput(cohort),
          },
        },
      });
      const id = data?.articleAdd?.article.id;
      // An answer without an id counts as a failure, since neither the post nor a next try could
      // refer to the article.
      if (!id) throw new Error("The answer holds no article");
      return id;
    },
    async (id, values, held) => {
      // `saveArticle` reports failure as false. `ToldError` turns that into a rejection the catch
      // below recognises and shows no message for.
      if (!(await saveArticle(id, held, values))) throw new ToldError();
    },
  );

  return async (values: ArticleFormValues): Promise<string | undefined> => {
    const { title, contentHTML: descriptionHTML, cohort } = values;
    let failure = "creationFailed";
    try {
      const articleId = await article.store(values);
      // Not awaited: the post need not wait for the lists. It runs before the post because the
      // article exists even if the post fails.
      void refreshArticles(client);
      // From here on the article is stored, so an error is reported as `errors.postFailed` and no
      // longer as `errors.creationFailed`.
      failure = "postFailed";
      await tellOfArticle({ articleId, title, descriptionHTML, cohort });
      toast.success(t("success"));
      return articleId;
    } catch (error) {
      if (!(error instanceof ToldError))
        matchApiError(error, { default: () => toast.error(t(`errors.${failure}`)) });
      return undefined;
    }
  };
};
