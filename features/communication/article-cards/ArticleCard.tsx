/*
 * Draws an article as a link with its cover and title. The user mode decides whether the link
 * leads to the home route or the admin one, and the variant decides whether the date and the
 * highlight mark can show. A skeleton hangs on the component itself, so lists can draw
 * placeholders without a second import.
 */
import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { useUserModeContext } from "../../../core/graphql/UserModeContext";
import { cn } from "../../../ui/cn";
import { Tag } from "../../../ui/controls/Tag";
import { FallbackImage } from "../../../ui/pictures/FallbackImage";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { Text } from "../../../ui/text/Text";
import type { ArticleCardFragment } from "./ArticleCards.generated";
import "./articleCards.css";

/**
 * ArticlesCarousel uses these names as the keys of its cardWidth, so a new variant needs a width
 * there too.
 */
export type ArticleCardVariant = "default" | "large";

interface ArticleCardProps {
  article: ArticleCardFragment;
  /** Large tells when the article came out, and whether it is on the front page. */
  variant?: ArticleCardVariant;
  /** Runs before the article opens. */
  onClick?: (() => void) | undefined;
  className?: string | undefined;
}

export const ArticleCard = ({
  article,
  variant = "default",
  onClick,
  className,
}: ArticleCardProps) => {
  const { t } = useTranslation("communication");
  const { isUserMode } = useUserModeContext();
  const isLarge = variant === "large";
  // Both must hold: a highlighted article in the default variant gets neither the yellow border
  // nor the tag.
  const isFeatured = isLarge && article.isHighlighted;

  return (
    <Link
      to={isUserMode ? "/home/articles/$articleId" : "/admin/relation/articles/$articleId"}
      params={{ articleId: article.id }}
      onClick={onClick}
      className={cn("article-card flex flex-col gap-2 rounded-xl", className)}
    >
      <span className={cn("article-card__cover block", isFeatured && "border-2 border-yellow")}>
        <FallbackImage src={article.coverURL} className="size-full" />
        {isFeatured && (
          <Tag
            color="warning"
            variant="plain"
            iconLeft="StarsSolid"
            className="absolute top-2 right-2"
          >
            {t("components.ArticleCard.highlighted")}
          </Tag>
        )}
      </span>
      {isLarge && (
        <Text type="caption" as="span" className="truncate text-neutral-medium">
          {t("components.ArticleCard.date", { date: article.createdAt })}
        </Text>
      )}
      <Text as="span" semibold className="line-clamp-2 wrap-anywhere">
        {article.title}
      </Text>
    </Link>
  );
};

/**
 * Has no size of its own in width; the caller passes one through className, as ArticlesCarousel
 * does with the same class it gives the card.
 */
const CardSkeleton = ({ className }: { className?: string | undefined }) => (
  <div className={cn("flex flex-col gap-2", className)}>
    <Skeleton className="h-40 w-full rounded-xl" />
    <Skeleton.Typography rows={[80]} />
  </div>
);
// Set once when the module loads, so it is there for whoever imports ArticleCard.
ArticleCard.Skeleton = CardSkeleton;
