/*
 * Puts the same lazily loaded place controls into a dropdown or a drawer section, and passes the
 * props on unchanged.
 */
import { Suspense } from "react";
import { useTranslation } from "react-i18next";
import { patientLazy } from "../../../core/timing/patientLazy";
import type { FilterGeoProps } from "./FilterGeo";
import { FilterDropdown } from "./FilterDropdown";
import { FilterSection } from "./FilterSection";

// Its select and slider load when the place is about to be chosen.
const FilterGeo = patientLazy(() => import("./FilterGeo"));

/**
 * Waits inside the shell, at a set height, while the controls load.
 */
const GeoControls = (props: FilterGeoProps) => (
  <Suspense fallback={<div className="h-52" />}>
    <FilterGeo {...props} />
  </Suspense>
);

/**
 * The badge counts a region only: a point without a province gives 0 here, and 1 in the drawer's
 * section, which counts any location.
 */
export const PopoverGeoFilter = (props: FilterGeoProps) => {
  const { t } = useTranslation("catalog");
  return (
    <FilterDropdown
      label={t("components.CatalogSearchFilters.geo")}
      count={props.location?.province ? 1 : 0}
      align="center"
      arrow
    >
      <GeoControls {...props} />
    </FilterDropdown>
  );
};

export const DrawerGeoFilter = (props: FilterGeoProps) => {
  const { t } = useTranslation("catalog");
  return (
    <FilterSection label={t("components.CatalogFiltersDrawer.geo")} count={props.location ? 1 : 0}>
      <GeoControls {...props} />
    </FilterSection>
  );
};
