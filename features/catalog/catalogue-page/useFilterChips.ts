import { useTranslation } from "react-i18next";
import { frenchRegions } from "../../../core/places/frenchRegions";
import type { FilterChip } from "../catalogue-filters/useCatalogFilterActions";
import type { CatalogFilters } from "../catalogue-filters/useCatalogFilters";
import type { CatalogSearch } from "./catalogSearchSchema";

/** The active filters by name. On a map the place shows by itself. */
export const useFilterChips = (
  { type = [], sub = [], cat = [], internaloffer, lat, province, show_map }: CatalogSearch,
  { names }: CatalogFilters,
): FilterChip[] => {
  const { t } = useTranslation("catalog");
  const region = frenchRegions.find(({ code }) => code === province);
  const named = (kind: string) => (id: string) => ({
    value: `${kind}:${id}`,
    label: names.get(id) ?? "",
  });
  return [
    ...type.map((value) => ({ value: `type:${value}`, label: t(`core:offerTypes.${value}`) })),
    ...sub.map(named("sub")),
    ...cat.map(named("cat")),
    ...(internaloffer
      ? [{ value: `internaloffer:${internaloffer}`, label: t("core:offerTypes.internalOffer") }]
      : []),
    ...((lat !== undefined || region) && !show_map
      ? [
          {
            value: "geo",
            label: region?.name ?? t("components.Geo.CatalogProvincesCombobox.aroundMe"),
          },
        ]
      : []),
  ];
};
