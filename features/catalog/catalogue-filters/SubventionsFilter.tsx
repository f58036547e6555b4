/*
 * Offers the subventions as a list to choose from, in a dropdown or a drawer section. Both shells
 * hand their props to SubventionList, which reports the chosen id through selectSubvention.
 */
import { useTranslation } from "react-i18next";
import { ChoiceList } from "../../../ui/forms/inputs/ChoiceList";
import { Text } from "../../../ui/text/Text";
import type { DropdownMenuSubventionsFragment } from "./CatalogueFilters.generated";
import { FilterDropdown } from "./FilterDropdown";
import { FilterSection } from "./FilterSection";
import { subventionFilterIcon } from "./subventionFilterIcon";

interface SubventionsFilterProps {
  subventions: DropdownMenuSubventionsFragment[];
  activeIds: readonly string[];
  selectSubvention: (id: string) => void;
}

const SubventionList = ({ subventions, activeIds, selectSubvention }: SubventionsFilterProps) => {
  const { t } = useTranslation("catalog");
  // Only the list is replaced by a text here; the shell with its label stays, so the filter
  // doesn't vanish.
  if (!subventions.length)
    return (
      <Text className="text-neutral-medium">
        {t("components.CatalogSearchFilters.emptySubvention")}
      </Text>
    );
  // The list takes a single value, so the first active id is the one marked, and none becomes
  // null. A null from onChange is not passed on. The images have an empty alt because the name
  // stands beside them.
  return (
    <ChoiceList
      aria-label={t("components.CatalogSearchFilters.subventions")}
      items={subventions.map((subvention) => ({
        value: subvention.id,
        label: subvention.name,
        icon: (
          <img src={subventionFilterIcon(subvention)} alt="" className="size-6 object-contain" />
        ),
      }))}
      value={activeIds[0] ?? null}
      onChange={(id) => id && selectSubvention(id)}
    />
  );
};

/**
 * Grows to 28rem at most, or to the height available if that is less.
 */
export const DropdownSubventionsFilter = (props: SubventionsFilterProps) => {
  const { t } = useTranslation("catalog");
  return (
    <FilterDropdown
      label={t("components.CatalogSearchFilters.subventions")}
      count={props.activeIds.length}
      className="max-h-[min(28rem,var(--available-height))]"
    >
      <SubventionList {...props} />
    </FilterDropdown>
  );
};

/**
 * The same list without a height limit of its own.
 */
export const DrawerSubventionsFilter = (props: SubventionsFilterProps) => {
  const { t } = useTranslation("catalog");
  return (
    <FilterSection
      label={t("components.CatalogSearchFilters.subventions")}
      count={props.activeIds.length}
    >
      <SubventionList {...props} />
    </FilterSection>
  );
};
