/*
 * Shows the heart of a post with its count. Both, and the toggle, come from usePublicationLike, so
 * the button keeps no state.
 */
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import type { PublicationCardFragment } from "./PublicationCard.generated";
import { usePublicationLike } from "./usePublicationLike";

export const PublicationLikeButton = ({
  publication,
}: {
  publication: PublicationCardFragment;
}) => {
  const { t } = useTranslation("translation");
  const { isLiked, count, toggleLike } = usePublicationLike(publication);
  // At 0 the word stands in for the number. Above 0 only the number is seen, so the aria-label
  // adds the word: 3 likes are read as 3, a dot and the word.
  const like = t("feed.like");
  return (
    <Button
      variant={isLiked ? "ghost" : "stroke"}
      color={isLiked ? "primary" : "neutral"}
      iconLeft={isLiked ? "HeartSolid" : "HeartOutline"}
      aria-pressed={isLiked}
      aria-label={count > 0 ? `${count} · ${like}` : like}
      onClick={toggleLike}
      className="relative self-start rounded-full tabular-nums"
    >
      {count > 0 ? count : like}
    </Button>
  );
};
