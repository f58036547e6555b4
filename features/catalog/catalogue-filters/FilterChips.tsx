/*
 * Shows each active filter as a tag and hands the whole pressed chip to removeFilterChip. Without
 * chips there is no list at all, not even an empty one.
 */
import { useTranslation } from "react-i18next";
import { Tag } from "../../../ui/controls/Tag";
import type { FilterChip } from "./useCatalogFilterActions";

interface FilterChipsProps {
  /**
   * Their value serves as the React key, so it has to be unique across all kinds of filters shown
   * together.
   */
  chips: FilterChip[];
  removeFilterChip: (chip: FilterChip) => void;
}

/** What the results are filtered by; pressing one takes it away. */
export const FilterChips = ({ chips, removeFilterChip }: FilterChipsProps) => {
  const { t } = useTranslation("catalog");
  if (!chips.length) return null;
  return (
    <ul className="flex flex-wrap gap-2">
      {chips.map((chip) => (
        <li key={chip.value} className="max-w-full">
          <Tag
            color="primary"
            iconRight="Cross12Outline"
            onClick={() => removeFilterChip(chip)}
            className="min-h-8 px-3"
          >
            <span className="sr-only">{t("components.FilterChips.remove")} </span>
            {chip.label}
          </Tag>
        </li>
      ))}
    </ul>
  );
};
