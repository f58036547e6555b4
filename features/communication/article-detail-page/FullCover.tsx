/*
 * Draws the article's cover picture as a band of fixed height, with a breadcrumb on it and, on
 * narrow screens, a back button. The outer element reports itself to the layout through
 * `useCoverOfLayout`, while the fragment supplies picture, title and optional category. The trail
 * goes from the list of articles through the category, if there is one, to the title, which marks
 * the current page and is no link.
 */
import { Link, type LinkProps } from "@tanstack/react-router";
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { pageSides } from "../../../frame/layout/pageSides";
import { IconButton } from "../../../ui/controls/IconButton";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { ProgressivePicture } from "../../../ui/pictures/ProgressivePicture";
import { WordsOnPicture } from "../../../ui/pictures/WordsOnPicture";
import type { FullCoverFragment } from "./ArticleDetailPage.generated";
import { useCoverOfLayout } from "./useCoverOfLayout";

interface FullCoverProps {
  article: FullCoverFragment;
  onClickBack: () => void;
  /**
   * Picks only where the first crumb leads: true gives `/home/articles`, false gives
   * `/admin/relation/articles`. The category crumb has the same target in both modes.
   */
  isUserMode?: boolean;
}

/**
 * `pointer-events-auto` keeps the link clickable even inside a layer that lets clicks through,
 * since that setting is inherited. The chevron belongs to the crumb, so the title, a plain `li`,
 * has none after it.
 */
const Crumb = ({ children, ...link }: LinkProps & { children: ReactNode }) => (
  <li className="flex shrink-0 items-center gap-2">
    <Link {...link} className="pointer-events-auto hover:underline">
      {children}
    </Link>
    <KitIcon name="ChevronRightOutline" />
  </li>
);

/** The article's picture over the whole width, under the header, with the way to it. */
export const FullCover = ({ article, onClickBack, isUserMode = true }: FullCoverProps) => {
  const { t } = useTranslation(["communication", "core"]);
  // A state setter serves as the ref: it gets the element on mount and null on unmount, and stays
  // the same function between renders. A second cover mounted at the same time makes the hook
  // throw.
  const setCover = useCoverOfLayout();
  const { category } = article;
  return (
    <div ref={setCover} className="cover relative h-60 overflow-hidden bg-neutral-lighter md:h-90">
      <ProgressivePicture
        picture={article.cover}
        alt="article content"
        className="object-cover"
        wrapperClassName="size-full"
      />
      <IconButton
        icon="ChevronLeftOutline"
        label={t("core:components.mobileAppHeader.back")}
        variant="plain"
        color="inverse"
        size="small"
        onClick={onClickBack}
        className="absolute top-4 left-4 md:hidden"
      />
      <WordsOnPicture as="div" className="px-0 text-caption">
        <nav aria-label="breadcrumb" className={pageSides}>
          <ol className="flex items-center gap-2">
            <Crumb to={isUserMode ? "/home/articles" : "/admin/relation/articles"}>
              {t("components.ArticleContent.breadcrumb.allArticles")}
            </Crumb>
            {category && (
              <Crumb
                to="/home/articles/category/$articleCategoryId"
                params={{ articleCategoryId: category.id }}
              >
                <span aria-hidden className="md:hidden">
                  ...
                </span>
                <span className="max-md:sr-only">{category.name}</span>
              </Crumb>
            )}
            <li aria-current="page" className="min-w-0 truncate font-semibold">
              {article.title}
            </li>
          </ol>
        </nav>
      </WordsOnPicture>
    </div>
  );
};
