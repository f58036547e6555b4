/*
 * Loads one article by its id and shows its content, a like footer and a row of other articles.
 * Without an article it shows a skeleton, a not-found page or a retry. The content and the footer
 * share one onToggleLike, so both like buttons act on the same article. Each time another article
 * is shown, a view is tracked.
 */
import { useEffect, useEffectEvent } from "react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { NotFoundPage } from "../../../frame/not-found/NotFoundPage";
import { PageColumn } from "../../../frame/layout/PageColumn";
import { MobileAppHeader } from "../../../frame/phone/MobileAppHeader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { Text } from "../../../ui/text/Text";
import { ArticlesCarousel } from "../article-cards/ArticlesCarousel";
import { ArticleContent } from "./ArticleContent";
import { useArticleDetailsPageQuery } from "./ArticleDetailPage.generated";
import { ArticleDetailsSkeleton } from "./ArticleDetailsSkeleton";
import { ArticleLikeFooter } from "./ArticleLikeFooter";
import { useArticleLike } from "./useArticleLike";

/** One article, for its readers and, in admin mode, for those who run it. */
export const ArticleDetailsPage = ({ articleId }: { articleId: string }) => {
  const { t } = useTranslation("communication");
  const { track } = useTracking();
  const company = useSelectedCompany();
  const { data, loading, error, refetch } = useArticleDetailsPageQuery({
    variables: { articleId },
    fetchPolicy: "cache-and-network",
  });
  const article = data?.article;
  // Called before the early returns below, as hooks must run in the same order on every render;
  // the article can therefore still be undefined here.
  const onToggleLike = useArticleLike(article);

  const shownId = article?.id;
  // As an effect event it reads the latest article and company without making the effect depend on
  // them. A refetch or a like thus sends no second view, while going from article "a1" to "a2"
  // sends one for "a2".
  const trackView = useEffectEvent(() =>
    track("u_communication_article_view", {
      article_category: article?.category?.name,
      article_id: article?.id,
      article_name: article?.title,
      company_id: company.id,
      company_name: company.displayName,
    }),
  );
  useEffect(() => {
    // Before the article has arrived there is no id, and nothing is tracked.
    if (shownId) trackView();
  }, [shownId]);

  // An article on hand goes first, so a refetch that is running or has failed doesn't take it off
  // the screen. Without one, only an answer that came without an error counts as not found.
  if (!article) {
    if (loading) return <ArticleDetailsSkeleton />;
    if (!error) return <NotFoundPage backTo="/home/articles" />;
    return (
      <>
        <MobileAppHeader backToPrev="/home/articles" />
        <QueryError as="h1" onRetry={() => refetch()} />
      </>
    );
  }
  return (
    <>
      <title>{`${article.title} · Plenvo`}</title>
      <ArticleContent article={article} onToggleLike={onToggleLike} />
      <ArticleLikeFooter article={article} onToggleLike={onToggleLike} />
      <PageColumn>
        <Text type="heading-3" as="h2" bold>
          {t("views.ArticleDetailsPage.articles")}
        </Text>
        <ArticlesCarousel maxCount={4} variant="large" currentArticleId={article.id} />
      </PageColumn>
    </>
  );
};
