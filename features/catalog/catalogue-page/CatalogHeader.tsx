import { useTranslation } from "react-i18next";
import { CartButton } from "../../../frame/header/CartButton";
import { MobileAppHeader } from "../../../frame/phone/MobileAppHeader";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { isEmptyCatalogSearch } from "../catalogue-filters/activeFilters";
import type { CatalogSearch } from "./catalogSearchSchema";

interface CatalogHeaderProps {
  search: CatalogSearch;
  count: number;
  isBusy: boolean;
}

/** The top of the page on phones. */
export const CatalogHeader = ({ search, count, isBusy }: CatalogHeaderProps) => {
  const { t } = useTranslation("catalog");
  const { q, show_map: isMap } = search;
  const subtitle = () => {
    if (q)
      return (
        <Translation
          i18nKey={`catalog:views.Header.${isMap ? "subtitle_map" : "subtitle"}`}
          count={count}
          values={{ search: q }}
          components={{ 1: <span className="text-primary-dark" /> }}
        />
      );
    if (isMap || isBusy || isEmptyCatalogSearch(search)) return null;
    return t("views.Header.resultsCountSubtitle", { count });
  };
  const text = subtitle();
  return (
    <MobileAppHeader
      title={t(`views.Header.${isMap ? "mapTitle" : "title"}`)}
      subtitle={
        text && (
          <Text type="caption" className="truncate text-neutral-medium">
            {text}
          </Text>
        )
      }
      links={<CartButton />}
      // The list before the map still has its search and its place.
      {...(isMap ? { backToPrev: "/catalog" } : { backTo: "/discover" })}
    />
  );
};
