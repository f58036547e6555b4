/*
 * Puts a post together inside a frame whose link opens the article, or the folder of the document,
 * that it announces. An Article as target changes several things at once: its attachments replace
 * the post's, the text is flattened and cut to a few lines, and clicks are counted. The frame's
 * link lies under the contents, so whatever is to be pressed in them needs the class relative. The
 * parts take the whole publication and read from it what they show.
 */
import { useId } from "react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { useUserModeContext } from "../../../core/graphql/UserModeContext";
import { toast } from "../../../core/notices/toasts";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { cn } from "../../../ui/cn";
import { Text } from "../../../ui/text/Text";
import { WysiwygViewer } from "../../../ui/wysiwyg/WysiwygViewer";
import { ArticleAttachmentCardContainer } from "../articles-home/ArticleAttachmentCardContainer";
import { inlinePreview } from "./inlinePreview";
import { PublicationAdminActions } from "./PublicationAdminActions";
import { PublicationAuthorLine } from "./PublicationAuthorLine";
import type { PublicationCardFragment } from "./PublicationCard.generated";
import { PublicationCardLink } from "./PublicationCardLink";
import { PublicationCover } from "./PublicationCover";
import { PublicationLikeButton } from "./PublicationLikeButton";

interface PublicationCardProps {
  publication: PublicationCardFragment;
  /** The page that shows the card, when its clicks are counted. */
  srcPage?: string | undefined;
}

/** One post of the feed. */
export const PublicationCard = ({ publication, srcPage }: PublicationCardProps) => {
  const { t } = useTranslation("errors");
  const { track } = useTracking();
  const { isUserMode } = useUserModeContext();
  const { viewerIsAdmin } = useSelectedCompany();
  // Goes on the heading and, through the frame, names both the article element and its link, which
  // has no text of its own. useId keeps it distinct when many cards share a page.
  const titleId = useId();
  const { title, descriptionHTML, target, company, isHighlighted } = publication;
  const article = target?.__typename === "Article" ? target : undefined;
  // An article's attachments count even when it has none; there is no falling back to the post's.
  const attachments = (article ?? publication).attachmentsPagination.nodes;

  // Runs on a click on the frame's link and doesn't stop the navigation. Without srcPage an
  // article still opens, but nothing is counted. A document with a blank address, such as a single
  // space, brings up the error while its folder opens; one without a parent has no link, so this
  // isn't called for it.
  const handleOpen = () => {
    if (article && srcPage)
      track("u_communication_article_click", {
        article_id: article.id,
        article_name: article.title,
      });
    if (target?.__typename === "CompanyDocument" && !target.file.url.trim())
      toast.error(t("companyDrive.request.download.notFound"));
  };

  // The menu needs an administrator outside user mode and a post that belongs to a company. Links
  // and iframes inside the text are made relative to stay within reach above the card's link, and
  // so are the buttons of the attachments. inlinePreview takes out an article's blocks so that
  // line-clamp cuts one run of words; other posts show their text in full.
  return (
    <PublicationCardLink
      target={target}
      onClick={handleOpen}
      isUserMode={isUserMode}
      isHighlighted={isHighlighted}
      titleId={titleId}
    >
      <div className="flex items-start gap-2">
        <PublicationAuthorLine publication={publication} />
        {viewerIsAdmin && !isUserMode && company && (
          <PublicationAdminActions publication={publication} />
        )}
      </div>
      <div className="flex flex-col gap-2">
        <Text
          id={titleId}
          type="heading-4"
          as="h2"
          bold
          className={cn("wrap-anywhere", article && "company-custom-font-content")}
        >
          {title}
        </Text>
        <WysiwygViewer
          content={article ? inlinePreview(descriptionHTML ?? "") : descriptionHTML}
          className={cn(
            "text-body empty:hidden [&_:is(a,iframe)]:relative",
            article && "line-clamp-3 md:line-clamp-2",
          )}
        />
      </div>
      <PublicationCover publication={publication} />
      {attachments.length > 0 && (
        <ArticleAttachmentCardContainer
          headless
          attachments={attachments}
          className="[&_button]:relative"
        />
      )}
      <PublicationLikeButton publication={publication} />
    </PublicationCardLink>
  );
};
