import { useTranslation } from "react-i18next";
import { useUserModeContext } from "../../../core/graphql/UserModeContext";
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
  const backTo = isUserMode ? "/feed" : "/admin/relation/articles";
  const attachments = article.attachmentsPagination.nodes;
  const allArticles = t("components.ArticleContent.breadcrumb.allArticles");

  return (
    <>
      {article.cover ? (
        <FullCover
          article={article}
          isUserMode={isUserMode}
          onClickBack={() => void navigate({ to: backTo })}
        />
      ) : (
        <>
          <MobileAppHeader backTo={backTo} />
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
