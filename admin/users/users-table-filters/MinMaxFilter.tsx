/*
 * Filters a custom field by a range of whole numbers. Both texts stay local while somebody types;
 * leaving a field only tidies them, while onTab and onSubmit also report the range to the parent.
 * A new entry from the parent replaces whatever was typed.
 */
import { useState } from "react";
import type { CustomFieldFilter } from "../users-list/usersFilter";
import { isUnreadable, readBound, stopAtOther } from "./customFieldBounds";
import { FilterInputRow } from "./FilterInputRow";

export interface CustomFieldFilterProps {
  customFieldFilter: CustomFieldFilter | undefined;
  fieldKey: string;
  onFieldFilterChange: (entry: CustomFieldFilter) => void;
}

const write = (bound: number | undefined) => (bound === undefined ? "" : String(bound));
const sides = ["min", "max"] as const;
const labels = { min: "Min", max: "Max" };

export const MinMaxFilter = ({
  customFieldFilter: entry,
  fieldKey,
  onFieldFilterChange,
}: CustomFieldFilterProps) => {
  const held = { min: write(entry?.min), max: write(entry?.max) };
  const [typed, setTyped] = useState(held);
  const [given, setGiven] = useState(entry);
  // Resetting while rendering, not in an effect, keeps the old text from being painted. Entries
  // are compared by reference, so a parent that passes a new object wipes unsent typing.
  if (given !== entry) {
    setGiven(entry);
    setTyped(held);
  }

  /** What both fields say once one of them is left. */
  const settle = (side: "max" | "min") => {
    // With 5 as min and 2 just typed as max, max becomes 5.
    const bounds = stopAtOther(side, { min: readBound(typed.min), max: readBound(typed.max) });
    // Unreadable text stays as it was typed, and submit then reports nothing.
    const keep = (one: "max" | "min") =>
      isUnreadable(typed[one]) ? typed[one] : write(bounds[one]);
    setTyped({ min: keep("min"), max: keep("max") });
    return bounds;
  };
  const submit = (side: "max" | "min") => {
    const { min, max } = settle(side);
    if (sides.some((one) => isUnreadable(typed[one]))) return;
    // An entry with a search is replaced by the range even if the bounds are unchanged.
    if (min !== entry?.min || max !== entry?.max || entry?.search)
      onFieldFilterChange({ key: fieldKey, min, max });
  };

  return sides.map((side) => (
    <FilterInputRow
      key={side}
      label={labels[side]}
      caption={labels[side]}
      number="whole"
      value={typed[side]}
      onChange={(text) => setTyped({ ...typed, [side]: text })}
      onBlur={() => settle(side)}
      onTab={() => submit(side)}
      onSubmit={() => submit(side)}
    />
  ));
};
