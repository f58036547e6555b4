/*
 * Chooses a translation key from the search, the loading state and the view, then renders the
 * heading with it. The component reads back from the key whether to highlight the searched text
 * and whether the title depends on the count.
 */
import { useTranslation } from "react-i18next";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import type { CatalogSearch } from "../catalogue-page/catalogSearchSchema";
import { stripSearchPunctuation } from "../catalogue-search-query/stripSearchPunctuation";
import { isEmptyCatalogSearch } from "./activeFilters";

interface CatalogTitleProps {
  totalCount: number | undefined;
  params: CatalogSearch;
  loading: boolean;
  showMap: boolean;
}

/**
 * The first rule that fits wins. A loaded list with a q gives "searched", and the same search on
 * the map "searchedPointOfSales"; while loading, both fall back to the plain titles.
 */
const titleKey = ({ params, loading, showMap }: CatalogTitleProps): string => {
  if (loading || isEmptyCatalogSearch(params)) return showMap ? "allPointOfSales" : "all";
  if (!showMap) return params.q ? "searched" : "allWithCount";
  if (params.q) return "searchedPointOfSales";
  return isEmptyCatalogSearch(params, ["bounds", "lat", "lng"])
    ? "allPointOfSales"
    : "filteredPointOfSales";
};

/** Says what the page shows. A new title slides into the place of the old one. */
export const CatalogTitle = (props: CatalogTitleProps) => {
  const { t } = useTranslation("catalog");
  const { params, totalCount = 0 } = props;
  const key = titleKey(props);
  // Relies on the names that titleKey returns: a key for a searched text has to start with
  // "searched".
  const searched = key.startsWith("searched") ? params.q : undefined;
  // The count is part of the React key for these two titles only: going from 12 to 15 mounts a new
  // heading and replays the transition, while on the map a new count changes nothing in the key.
  const isCounted = key === "searched" || key === "allWithCount";
  return (
    <Text
      key={`${key} ${searched} ${isCounted && totalCount}`}
      type="heading-1"
      as="h1"
      className="wrap-anywhere transition duration-250 starting:-translate-y-1.5 starting:opacity-0"
    >
      {searched ? (
        <Translation
          i18nKey={`catalog:components.CatalogTitle.${key}`}
          count={totalCount}
          values={{ search: stripSearchPunctuation(searched) }}
          components={{ 1: <span className="text-primary-dark" /> }}
        />
      ) : (
        t(`components.CatalogTitle.${key}`, { count: totalCount })
      )}
    </Text>
  );
};
