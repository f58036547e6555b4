/*
 * Lets the person choose a region by its code, with a searchable select on wide screens and the
 * native one on narrow ones. Both show the province they are given and report through choose,
 * which passes the result of inRegion to changeSearch.
 */
import { useId } from "react";
import { useTranslation } from "react-i18next";
import { frenchRegions } from "../../../core/places/frenchRegions";
import { NativeSelect } from "../../../ui/forms/inputs/NativeSelect";
import { Select } from "../../../ui/forms/inputs/select/Select";
import { useMediaWidth } from "../../../ui/hooks/useMediaWidth";
import { Text } from "../../../ui/text/Text";
import { inRegion } from "./filterChanges";
import { useChangeSearch } from "./useCatalogFilterActions";

/**
 * Built once for all renders: the name is shown, the code is what gets stored.
 */
const regionOptions = frenchRegions.map(({ name, code }) => ({ label: name, value: code }));

/** A phone brings its own way to choose from a list. */
export const RegionSelect = ({ province }: { province: string | undefined }) => {
  const { t } = useTranslation("catalog");
  const id = useId();
  const isWide = useMediaWidth("tablet");
  const changeSearch = useChangeSearch();
  // No region arrives in two forms: undefined when the searchable select is cleared, and an empty
  // string from an empty native option.
  const choose = (code: string | undefined) => changeSearch(() => inRegion(code));
  const texts = "components.Geo.FilterGeo";

  // A province that isn't among the options becomes null in the searchable select, so nothing
  // shows as chosen.
  return (
    <div className="flex flex-col gap-2">
      <Text id={id} semibold>
        {t(`${texts}.referenceRegions`)}
      </Text>
      {isWide ? (
        <Select
          // The typed text starts as the chosen region.
          key={province}
          isSearchable
          isClearable
          options={regionOptions}
          value={regionOptions.find(({ value }) => value === province) ?? null}
          onChange={(option) => choose(option?.value)}
          placeholder={t(`${texts}.placeholder`)}
          aria-labelledby={id}
        />
      ) : (
        <NativeSelect
          options={regionOptions}
          placeholder={t(`${texts}.placeholder`)}
          value={province ?? ""}
          onChange={(event) => choose(event.target.value)}
          aria-labelledby={id}
        />
      )}
    </div>
  );
};
