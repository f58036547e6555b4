/*
 * Offers a place as a region or, where allowed, as a circle around the person. What it shows comes
 * from location, and each choice goes out through changeSearch as a function that returns the new
 * place, so nothing is kept here.
 */
import { useTranslation } from "react-i18next";
import { Text } from "../../../ui/text/Text";
import { CatalogProvincesCombobox } from "./CatalogProvincesCombobox";
import { aroundPoint, nowhere } from "./filterChanges";
import { GeoRadiusInput } from "./GeoRadiusInput";
import { RegionSelect } from "./RegionSelect";
import type { SearchLocation } from "./searchLocation";
import { useChangeSearch } from "./useCatalogFilterActions";

export interface FilterGeoProps {
  location: SearchLocation | undefined;
  /** On a map the area is chosen by moving it. */
  disableLocalisation: boolean;
}

const FilterGeo = ({ location, disableLocalisation }: FilterGeoProps) => {
  const { t } = useTranslation("catalog");
  const changeSearch = useChangeSearch();
  const { lat, lng, province, radius } = location ?? {};
  // A region wins over coordinates that come with it. Comparing with undefined keeps 0 valid, as a
  // longitude of 0 is a real place.
  const isPoint = lat !== undefined && lng !== undefined && !province;

  // Switching on keeps the radius that location already has; changing the radius keeps the same
  // point. The radius field needs both coordinates, so it shows for a point only.
  return (
    <div className="flex flex-col gap-4">
      <RegionSelect province={province} />
      {!disableLocalisation && (
        <>
          <div className="flex items-center gap-3 text-neutral-medium before:h-px before:flex-1 before:bg-neutral-lighter after:h-px after:flex-1 after:bg-neutral-lighter">
            <Text type="caption" as="span">
              {t("components.Geo.FilterGeo.or")}
            </Text>
          </div>
          <CatalogProvincesCombobox
            isActive={isPoint}
            onPosition={(coords) =>
              changeSearch(() => aroundPoint(coords.latitude, coords.longitude, radius))
            }
            onSwitchOff={() => changeSearch(() => nowhere)}
          />
          {isPoint && (
            <GeoRadiusInput
              radius={radius}
              onChange={(next) => changeSearch(() => aroundPoint(lat, lng, next))}
            />
          )}
        </>
      )}
    </div>
  );
};

export default FilterGeo;
