/*
 * Draws an article category as a link, with a veil over the cover and the name and article count
 * on top. The link leads to the category page under /home, whatever the user mode. A skeleton for
 * lists is attached to the component.
 */
import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { FallbackImage } from "../../../ui/pictures/FallbackImage";
import { WordsOnPicture } from "../../../ui/pictures/WordsOnPicture";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { Text } from "../../../ui/text/Text";
import type { ArticleCategoryCardFragment } from "./ArticleCards.generated";
import defaultArticleCategoryCover from "./defaultArticleCategoryCover.svg?no-inline";
import "./articleCards.css";

interface ArticleCategoryCardProps {
  articleCategory: ArticleCategoryCardFragment;
  /** Runs before the category opens. */
  onClick?: () => void;
  className?: string;
}

/**
 * A category without a cover gets the bundled default picture, as cover?.file.url is then
 * undefined and the ?? steps in.
 */
export const ArticleCategoryCard = ({
  articleCategory: { id, name, cover, articleCount },
  onClick,
  className,
}: ArticleCategoryCardProps) => {
  const { t } = useTranslation("communication");
  // The count given to t also lets i18next choose the plural form, so 1 and 5 can read
  // differently.
  return (
    <Link
      to="/home/articles/category/$articleCategoryId"
      params={{ articleCategoryId: id }}
      onClick={onClick}
      className={cn("article-category-card", className)}
    >
      <FallbackImage src={cover?.file.url ?? defaultArticleCategoryCover} className="size-full" />
      <span className="article-category-card__veil" />
      <WordsOnPicture className="flex flex-col items-start gap-1.5 px-4 pb-3.5">
        <Text as="span" semibold className="line-clamp-2">
          {name}
        </Text>
        <Text type="note" as="span" className="rounded-full bg-white/25 px-2.5 py-0.5">
          {t("components.articleCategoryCard.articleCount", { count: articleCount.totalCount })}
        </Text>
      </WordsOnPicture>
    </Link>
  );
};

/**
 * Takes no className, unlike the skeleton of ArticleCard: its size is fixed here, with a larger
 * one from the lg breakpoint, so a size given to the card through className doesn't reach it.
 */
const CardSkeleton = () => (
  <div className="relative h-36 w-48 lg:h-40 lg:w-60">
    <Skeleton className="size-full rounded-xl" />
    <div className="absolute inset-x-4 bottom-4">
      <Skeleton.Typography rows={[60]} />
    </div>
  </div>
);
ArticleCategoryCard.Skeleton = CardSkeleton;
