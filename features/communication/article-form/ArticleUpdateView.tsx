/*
 * Loads a stored article together with the company's proof file configurations, turns both into
 * form values and saves what is sent. The form can read the article again through `read`; that
 * newer state then reaches `onSuccess` as `before` and `audience`, so saving compares with it and
 * not with the state at opening. After a successful save the article's page takes the place of the
 * form.
 */
import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { toast } from "../../../core/notices/toasts";
import { Page } from "../../../frame/layout/Page";
import { NotFoundPage } from "../../../frame/not-found/NotFoundPage";
import { Loader } from "../../../ui/controls/Loader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { useCohortUserCriteriaProofFileCompanyConfigsQuery } from "../../targeting/company-criteria/CompanyCriteria.generated";
import { ArticleForm } from "./ArticleForm";
import {
  ArticleUpdateViewArticleDocument,
  useArticleUpdateViewArticleQuery,
} from "./ArticleForm.generated";
import { articleToFormValues } from "./articleToFormValues";
import { useSaveArticle } from "./useSaveArticle";

export const ArticleUpdateView = ({ articleId }: { articleId: string }) => {
  const { t } = useTranslation("communication");
  const client = useApolloClient();
  const navigate = useNavigate();
  const saveArticle = useSaveArticle();
  // Another administrator may have changed it since it was last read here.
  const read = useArticleUpdateViewArticleQuery({
    variables: { articleId },
    fetchPolicy: "network-only",
  });
  const configs = useCohortUserCriteriaProofFileCompanyConfigsQuery();
  const article = read.data?.article;
  // `articleToFormValues` needs these to turn the stored cohort into form values, so the form
  // waits for both queries.
  const kinds = configs.data?.viewer?.company?.proofFileCompanyConfigs;
  const page = { to: "/admin/relation/articles/$articleId", params: { articleId } } as const;

  // Replaces the history entry, so going back from the article does not reopen the form.
  // Cancelling adds an entry as usual.
  const openPage = () => navigate({ ...page, replace: true });
  const readStored = async () => {
    const { data } = await client.query({
      query: ArticleUpdateViewArticleDocument,
      variables: { articleId },
      // One that is gone must not take the page with what is written there.
      fetchPolicy: "no-cache",
    });
    return data?.article;
  };

  const content = () => {
    // Tested before loading and errors: once both answers are there, a refetch or a late failure
    // does not unmount the form and lose what was typed.
    if (article && kinds)
      return (
        <ArticleForm
          article={articleToFormValues(article, kinds)}
          read={async () => {
            const stored = await readStored();
            const before = stored && articleToFormValues(stored, kinds);
            // The form values are given twice: spread, as the values themselves, and whole under
            // `before`, for `saveArticle`. `audience` is the cohort as stored, not converted. An
            // article that is gone gives no object at all.
            return before && { ...before, before, audience: stored.cohort };
          }}
          onSuccess={async (values, { before = {}, audience, keepTyped }) => {
            // A failed save ends here, without the success message, and leaves the form open.
            if (!(await saveArticle(articleId, before, values, audience))) return;
            toast.success(t("views.articleUpdateView.success"));
            if (!keepTyped()) await openPage();
          }}
          onUnchanged={openPage}
          onCancel={() => void navigate(page)}
        />
      );
    if (read.loading || configs.loading) return <Loader className="mx-auto my-16" />;
    // Either query may have failed, so the retry runs both.
    return <QueryError onRetry={() => Promise.all([read.refetch(), configs.refetch()])} />;
  };

  // Needs an answer without an article; a failed request has no data and gets the retry above
  // instead.
  if (read.data && !article) return <NotFoundPage backTo="/admin/relation/articles" />;
  return (
    <Page title={t("views.articleUpdateView.title")} width="text">
      {content()}
    </Page>
  );
};
