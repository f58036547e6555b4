/*
 * Offers a search field and a choice of reasons for narrowing the list of people. It keeps neither
 * itself: both go up through the callbacks, and the filter comes back as a prop. Which reasons are
 * on offer depends on the selection type.
 */
import { useTranslation } from "react-i18next";
import type { UserSegmentSelectionType } from "../../../core/graphql/types.generated";
import { Select } from "../../../ui/forms/inputs/select/Select";
import { TextField } from "../../../ui/forms/TextField";
import { KitIcon } from "../../../ui/icons/KitIcon";
import {
  filtersOfType,
  segmentPreviewReasonFilters,
  type ReasonFilter,
} from "./segmentPreviewReasonFilters";

interface TargetFiltersProps {
  selectionType: UserSegmentSelectionType;
  filter: ReasonFilter;
  onFilterChange: (filter: ReasonFilter) => void;
  search: string;
  onSearch: (text: string) => void;
}

export const TargetFilters = ({
  selectionType,
  filter,
  onFilterChange,
  search,
  onSearch,
}: TargetFiltersProps) => {
  const { t } = useTranslation("userSegment", { keyPrefix: "userSegmentTargetsPreview.search" });
  // Made from the filter itself and not looked up among the offered options: MANUAL with nobody
  // chosen starts at NOT_TARGETED, which filtersOfType does not list for it, and its label must
  // still show.
  const toOption = (value: ReasonFilter) => ({
    value,
    label: t(`reason.${segmentPreviewReasonFilters[value].text}`),
  });
  // The search text is given only as a starting value. TargetsPanel trims what it stores, so a
  // field bound to it would lose a space typed between two words.
  return (
    <div className="grid gap-3 sm:grid-cols-[1fr_14rem]">
      <TextField
        type="search"
        name="search"
        autoComplete="off"
        defaultValue={search}
        placeholder={t("placeholder")}
        aria-label={t("placeholder")}
        decoratorLeft={
          <KitIcon name="SearchOutline" size={16} className="shrink-0 text-neutral-medium" />
        }
        debounceDelay={300}
        onChange={({ target }) => onSearch(target.value)}
        onKeyDown={(event) => {
          // It searches here, and does not send the form around.
          if (event.key === "Enter") event.preventDefault();
        }}
      />
      <Select
        aria-label={t("reason.label")}
        options={filtersOfType[selectionType].map(toOption)}
        value={toOption(filter)}
        onChange={(option) => option && onFilterChange(option.value)}
      />
    </div>
  );
};
