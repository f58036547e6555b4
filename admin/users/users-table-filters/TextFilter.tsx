/*
 * Filters a custom field by a text. Typing stays local until the field is left or submitted, and a
 * new entry from the parent replaces it.
 */
import { useState } from "react";
import { FilterInputRow } from "./FilterInputRow";
import type { CustomFieldFilterProps } from "./MinMaxFilter";

export const TextFilter = ({
  customFieldFilter: entry,
  fieldKey,
  onFieldFilterChange,
  label,
}: CustomFieldFilterProps & { label: string }) => {
  const held = entry?.search ?? "";
  const [typed, setTyped] = useState(held);
  const [given, setGiven] = useState(entry);
  if (given !== entry) {
    setGiven(entry);
    setTyped(held);
  }
  // Leaving a field as it was must not take a range away.
  const submit = () => {
    // After a submit, leaving the field sends nothing more once the parent has passed the new
    // entry back, as typed then equals held.
    if (typed !== held) onFieldFilterChange({ key: fieldKey, search: typed });
  };
  return (
    <FilterInputRow
      label={label}
      value={typed}
      onChange={setTyped}
      onBlur={submit}
      onSubmit={submit}
    />
  );
};
