/*
 * Shows a pinned article as a card inside a link, and reports the click with the article's id and
 * title. The card gets no onClick, so the link alone handles the click.
 */
import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { useUserModeContext } from "../../../core/graphql/UserModeContext";
import { HighlightCard } from "./HighlightCard";
import type { SpotlightCardArticleFragment } from "./HomeSpotlight.generated";

interface SpotlightCardArticleProps {
  article: SpotlightCardArticleFragment;
  className?: string | undefined;
}

export const SpotlightCardArticle = ({ article, className }: SpotlightCardArticleProps) => {
  const { t } = useTranslation("communication");
  const { track } = useTracking();
  const { isUserMode } = useUserModeContext();
  const { id, title, coverURL } = article;
  // Users go to the reading page, administrators to the article's page in their own area. Both
  // routes name their parameter articleId, so one params object serves either.
  return (
    <Link
      to={isUserMode ? "/home/articles/$articleId" : "/admin/relation/articles/$articleId"}
      params={{ articleId: id }}
      onClick={() =>
        track("u_communication_article_click", { article_id: id, article_name: title })
      }
      className="block rounded-xl"
    >
      <HighlightCard
        title={title}
        picture={coverURL}
        type={{
          icon: "ArchiveOutline",
          name: t("components.highlightCard.categories.article"),
        }}
        className={className}
      />
    </Link>
  );
};
