/*
 * Draws the band at the top of a category's page: picture, name and, on narrow screens, a back
 * button. The band and the button are there from the start, so the height stays the same while the
 * category loads.
 */
import { useTranslation } from "react-i18next";
import { useNavigationHistory } from "../../../core/navigation/NavigationHistory";
import { pageSides } from "../../../frame/layout/pageSides";
import { cn } from "../../../ui/cn";
import { IconButton } from "../../../ui/controls/IconButton";
import { FallbackImage } from "../../../ui/pictures/FallbackImage";
import { WordsOnPicture } from "../../../ui/pictures/WordsOnPicture";
import { Text } from "../../../ui/text/Text";
import defaultArticleCategoryCover from "../article-cards/defaultArticleCategoryCover.svg?no-inline";

interface ArticleCategoryHeaderProps {
  /**
   * Undefined means not known yet: neither picture nor name is drawn, only the grey band.
   */
  name: string | undefined;
  /**
   * Without one, the default picture is used. That happens only once the name is known, so the
   * default does not flash up while loading.
   */
  coverUrl: string | undefined;
}

/** The category's picture with its name on it. */
export const ArticleCategoryHeader = ({ name, coverUrl }: ArticleCategoryHeaderProps) => {
  const { t } = useTranslation("core");
  // The button hands `/home/articles` to `navigateToPrev`, the same path the category page gives
  // its own header on an error.
  const { navigateToPrev } = useNavigationHistory();
  return (
    <header className="relative h-40 overflow-hidden bg-neutral-lighter">
      {name !== undefined && (
        <>
          <FallbackImage src={coverUrl ?? defaultArticleCategoryCover} className="size-full" />
          <WordsOnPicture as="div" className="px-0">
            <Text type="heading-1" bold className={cn(pageSides, "line-clamp-2")}>
              {name}
            </Text>
          </WordsOnPicture>
        </>
      )}
      <IconButton
        icon="ChevronLeftOutline"
        label={t("components.mobileAppHeader.back")}
        variant="plain"
        color="inverse"
        size="small"
        onClick={() => navigateToPrev("/home/articles")}
        className="absolute top-4 left-4 md:hidden"
      />
    </header>
  );
};
