/*
 * Shows the empty article form as a page and, once the article and its post are stored, goes to
 * the new article's page.
 */
import { useTranslation } from "react-i18next";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { Page } from "../../../frame/layout/Page";
import { ArticleForm } from "./ArticleForm";
import { useCreateArticle } from "./useCreateArticle";

const list = "/admin/relation/articles";

export const ArticleCreateView = () => {
  const { t } = useTranslation("communication");
  const navigate = useNavigate();
  const createArticle = useCreateArticle();
  return (
    <Page title={t("views.articleCreateView.title")} backTo={list} width="text">
      <ArticleForm
        onSuccess={async (values, { keepTyped }) => {
          const articleId = await createArticle(values);
          // No id means creation failed, and the form stays for another try. `keepTyped` is asked
          // only after the request, so its answer is current.
          if (!articleId || keepTyped()) return;
          await navigate({ to: `${list}/$articleId`, params: { articleId } });
        }}
        onCancel={() => void navigate({ to: list })}
      />
    </Page>
  );
};
