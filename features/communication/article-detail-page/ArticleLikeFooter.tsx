/*
 * Invites the reader to like the article and shows whether they already do. It keeps no state:
 * isLikedByViewer sets the button's look, icon and words, and a press calls onToggleLike with
 * "footer", where the button beside the title passes "header".
 */
import { useTranslation } from "react-i18next";
import { pageSides } from "../../../frame/layout/pageSides";
import { Button } from "../../../ui/controls/Button";
import { Text } from "../../../ui/text/Text";
import type { ArticleLikeFooterFragment } from "./ArticleDetailPage.generated";
import type { OnToggleLike } from "./useArticleLike";

interface ArticleLikeFooterProps {
  article: ArticleLikeFooterFragment;
  onToggleLike: OnToggleLike;
}

export const ArticleLikeFooter = ({
  article: { isLikedByViewer },
  onToggleLike,
}: ArticleLikeFooterProps) => {
  // With the prefix, t("cta") looks up components.ArticleLikeFooter.cta, so the keys below stay
  // short.
  const { t } = useTranslation("communication", { keyPrefix: "components.ArticleLikeFooter" });
  return (
    <div className={pageSides}>
      <div className="flex max-w-180 flex-col items-center gap-4 border-y border-neutral-lighter py-8 text-center">
        <Text type="heading-4" as="h3" semibold>
          {t("legend")}
        </Text>
        <Button
          variant={isLikedByViewer ? "plain" : "stroke"}
          iconLeft={isLikedByViewer ? "HeartSolid" : "HeartOutline"}
          onClick={() => onToggleLike("footer")}
        >
          {isLikedByViewer ? t("liked") : t("cta")}
        </Button>
      </div>
    </div>
  );
};
