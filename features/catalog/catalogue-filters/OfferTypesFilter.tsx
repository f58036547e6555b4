/*
 * Lists the offer types as checkboxes, with a switch for internal offers below them, in a dropdown
 * or a drawer section. Both shells render OfferTypeList and differ in the order of the types. The
 * state comes in by props, and presses go back out through the two toggle functions.
 */
import { useId } from "react";
import { useTranslation } from "react-i18next";
import { Checkbox } from "../../../ui/forms/inputs/Checkbox";
import { Toggle } from "../../../ui/forms/inputs/Toggle";
import { FilterDropdown } from "./FilterDropdown";
import { FilterSection } from "./FilterSection";
import type { CatalogSearchType } from "./useCatalogFilterActions";

/**
 * Both lists hold the same four types. The compiler doesn't notice a type that is absent, so a new
 * one has to be added to each.
 */
const catalogSearchTypes: CatalogSearchType[] = ["ticket", "gift_card", "promo_code", "url"];
const drawerSearchTypes: CatalogSearchType[] = ["url", "ticket", "gift_card", "promo_code"];

interface OfferTypesFilterProps {
  activeTypes: readonly CatalogSearchType[];
  /**
   * Hears the type but not its new state, so the receiver has to know whether to add or remove it;
   * toggleInternalOffers is told the new state.
   */
  toggleOfferType: (type: CatalogSearchType) => void;
  areInternalOnly: boolean;
  toggleInternalOffers: (isOn: boolean) => void;
}

const OfferTypeList = ({
  types,
  activeTypes,
  toggleOfferType,
  areInternalOnly,
  toggleInternalOffers,
}: OfferTypesFilterProps & { types: CatalogSearchType[] }) => {
  const { t } = useTranslation("catalog");
  // Made per instance, so the label finds its own switch even when two of these lists are on the
  // page.
  const switchId = useId();
  return (
    <div className="flex flex-col">
      {types.map((type) => (
        <Checkbox
          key={type}
          label={t(`core:offerTypes.${type}`)}
          checked={activeTypes.includes(type)}
          onCheckedChange={() => toggleOfferType(type)}
          className="min-h-9 items-center"
        />
      ))}
      <div className="mt-2 flex items-center gap-3 border-t border-neutral-lighter pt-3">
        <Toggle
          id={switchId}
          size="small"
          checked={areInternalOnly}
          onChange={(event) => toggleInternalOffers(event.target.checked)}
        />
        <label htmlFor={switchId} className="flex-1 cursor-pointer py-1 text-body">
          {t("components.CatalogSearchFilters.internalOfferOnly")}
        </label>
      </div>
    </div>
  );
};

/**
 * The badge leaves the switch out: two types with internal offers on still count as 2.
 */
export const DropdownOfferTypesFilter = (props: OfferTypesFilterProps) => {
  const { t } = useTranslation("catalog");
  return (
    <FilterDropdown
      label={t("components.CatalogSearchFilters.types")}
      count={props.activeTypes.length}
    >
      <OfferTypeList types={catalogSearchTypes} {...props} />
    </FilterDropdown>
  );
};

export const DrawerOfferTypesFilter = (props: OfferTypesFilterProps) => {
  const { t } = useTranslation("catalog");
  return (
    <FilterSection
      label={t("components.CatalogSearchFilters.types")}
      count={props.activeTypes.length}
    >
      <OfferTypeList types={drawerSearchTypes} {...props} />
    </FilterSection>
  );
};
