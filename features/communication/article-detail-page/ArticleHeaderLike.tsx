import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { IconButton } from "../../../ui/controls/IconButton";
import type { OnToggleLike } from "./useArticleLike";

interface ArticleHeaderLikeProps {
  isLiked: boolean;
  /** The title has gone under the header: the button stays beside the text, as a heart alone. */
  isSticky: boolean;
  onToggleLike: OnToggleLike;
}

export const ArticleHeaderLike = ({ isLiked, isSticky, onToggleLike }: ArticleHeaderLikeProps) => {
  const { t } = useTranslation("communication");
  const heart = isLiked ? "HeartSolid" : "HeartOutline";
  const look = {
    variant: isLiked ? "plain" : "stroke",
    "aria-pressed": isLiked,
    onClick: () => onToggleLike("header"),
  } as const;
  const label = t("components.ArticleTitle.like");

  if (!isSticky)
    return (
      <div className="shrink-0 max-lg:hidden">
        <Button iconLeft={heart} {...look}>
          {label}
        </Button>
      </div>
    );
  // Below 1100 px it would lie on the text.
  return (
    <div className="pointer-events-none fixed top-26 right-0 left-64 z-20 grid grid-cols-[1fr_minmax(0,720px)_1fr] max-[1099px]:hidden">
      <div className="pointer-events-auto col-start-3 ml-4 justify-self-start">
        <IconButton icon={heart} label={label} color="primary" {...look} />
      </div>
    </div>
  );
};
