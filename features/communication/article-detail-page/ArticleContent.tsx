/*
 * Lays out an article from top to bottom: a way back, title, publication line, text and
 * attachments. An article with a cover gets its way back from FullCover; one without gets a phone
 * header and a breadcrumb instead. The user mode sets where back leads and whether the title
 * offers the administrator's actions or the like button. Likes are only passed through to the
 * title.
 */
import { useTranslation } from "react-i18next";
import { useUserModeContext } from "../../../core/graphql/UserModeContext";
import { useNavigationHistory } from "../../../core/navigation/NavigationHistory";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { PageColumn } from "../../../frame/layout/PageColumn";
import { pageSides } from "../../../frame/layout/pageSides";
import { MobileAppHeader } from "../../../frame/phone/MobileAppHeader";
import { cn } from "../../../ui/cn";
import { BreadcrumbNav } from "../../../ui/navigation/BreadcrumbNav";
import { WysiwygViewer } from "../../../ui/wysiwyg/WysiwygViewer";
import { ArticleAttachmentCardContainer } from "../articles-home/ArticleAttachmentCardContainer";
import type { ArticleContentFragment } from "./ArticleDetailPage.generated";
import { ArticlePublication } from "./ArticlePublication";
import { ArticleTitle } from "./ArticleTitle";
import { FullCover } from "./FullCover";
import type { OnToggleLike } from "./useArticleLike";

interface ArticleContentProps {
  article: ArticleContentFragment;
  onToggleLike: OnToggleLike;
}

/** Everything of an article from its cover to its attachments. */
export const ArticleContent = ({ article, onToggleLike }: ArticleContentProps) => {
  const { t } = useTranslation("communication");
  const { isUserMode } = useUserModeContext();
  const navigate = useNavigate();
  // The entry before the current page is history.at(-2). With fewer than two entries it is
  // undefined, so isFromThere is false and the way back is an ordinary navigation to backTo.
  const { history, navigateToPrev } = useNavigationHistory();
  // Shared by the cover's back button, the phone header and the breadcrumb, so they all lead to
  // the same place.
  const backTo = isUserMode ? "/feed" : "/admin/relation/articles";
  // Whoever comes from there finds the place again where they were.
  const isFromThere = history.at(-2)?.pathname === backTo;
  // These nodes decide whether the block with the id "attachments" is drawn. The link in
  // ArticlePublication jumps to that id, so the two names must stay the same.
  const attachments = article.attachmentsPagination.nodes;
  const allArticles = t("components.ArticleContent.breadcrumb.allArticles");

  // The phone header gets either backToPrev or backTo, never both: the first when the previous
  // entry is the page that back leads to.
  return (
    <>
      {article.cover ? (
        <FullCover
          article={article}
          isUserMode={isUserMode}
          onClickBack={() => (isFromThere ? navigateToPrev(backTo) : void navigate({ to: backTo }))}
        />
      ) : (
        <>
          <MobileAppHeader {...(isFromThere ? { backToPrev: backTo } : { backTo })} />
          <div className={cn(pageSides, "pt-5 md:pt-8")}>
            <BreadcrumbNav
              breadcrumb={[{ label: allArticles, link: { to: backTo } }, { label: article.title }]}
            />
          </div>
        </>
      )}
      <PageColumn width="text">
        <article className="flex flex-col gap-5">
          <ArticleTitle article={article} onToggleLike={onToggleLike} isAdminMode={!isUserMode} />
          <ArticlePublication {...article} />
          <WysiwygViewer content={article.contentHTML} className="mt-2" />
          {attachments.length > 0 && (
            <div id="attachments" className="mt-4 scroll-mt-24">
              <ArticleAttachmentCardContainer attachments={attachments} />
            </div>
          )}
        </article>
      </PageColumn>
    </>
  );
};
