import { useTranslation } from "react-i18next";
import { useNavigationHistory } from "../../../core/navigation/NavigationHistory";
import { IconButton } from "../../../ui/controls/IconButton";
import { FallbackImage } from "../../../ui/pictures/FallbackImage";
import { Text } from "../../../ui/text/Text";
import defaultArticleCategoryCover from "../article-cards/defaultArticleCategoryCover.svg?no-inline";

interface ArticleCategoryHeaderProps {
  name: string | undefined;
  coverUrl: string | undefined;
}

/** The category's picture with its name on it. */
export const ArticleCategoryHeader = ({ name, coverUrl }: ArticleCategoryHeaderProps) => {
  const { t } = useTranslation("core");
  const { navigateToPrev } = useNavigationHistory();
  return (
    <header className="relative h-40 bg-neutral-medium md:h-22">
      {name !== undefined && (
        <FallbackImage src={coverUrl ?? defaultArticleCategoryCover} className="size-full" />
      )}
      <div className="absolute inset-0 grid place-items-center bg-neutral-darkest/60 px-16 text-center text-white">
        <Text type="heading-1" bold className="line-clamp-2">
          {name}
        </Text>
      </div>
      <IconButton
        icon="ChevronLeftOutline"
        label={t("components.mobileAppHeader.back")}
        variant="plain"
        size="small"
        onClick={() => navigateToPrev("/home/articles")}
        className="absolute top-4 left-4 md:hidden"
      />
    </header>
  );
};
