import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { cn } from "../../../ui/cn";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { RedBox } from "../../../ui/pictures/pictures";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { stripSearchPunctuation } from "./stripSearchPunctuation";

interface CatalogEmptyStateProps {
  /** The text that found nothing. */
  search?: string | undefined;
  showResetFilters?: boolean;
  className?: string;
}

export const CatalogEmptyState = ({
  search,
  showResetFilters = false,
  className,
}: CatalogEmptyStateProps) => {
  const { t } = useTranslation("catalog");
  const { track } = useTracking();
  const texts = "catalog:components.EmptyState";
  return (
    <div className={cn("flex flex-col items-center gap-2 p-6 text-center", className)}>
      <img src={RedBox} alt={t(`${texts}.pictureDescription`)} className="size-16" />
      <Text type="heading-3" as="h2" className="mt-2">
        {t(`${texts}.title`)}
      </Text>
      <Text className="max-w-md wrap-anywhere text-neutral-medium">
        {search ? (
          <Translation
            i18nKey={`${texts}.searched_message`}
            values={{ search: stripSearchPunctuation(search) }}
            components={{ linebreak: <br /> }}
          />
        ) : (
          <Translation i18nKey={`${texts}.message`} components={{ 1: <br /> }} />
        )}
      </Text>
      {showResetFilters && (
        <ButtonLink
          to="/catalog"
          search={{}}
          variant="stroke"
          color="neutral"
          onClick={() => track("u_catalog_filter-reset-button_click")}
          className="mt-4"
        >
          {t(`${texts}.resetFilters`)}
        </ButtonLink>
      )}
    </div>
  );
};
