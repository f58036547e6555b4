/*
 * Shows one checkbox per item and holds no state: each tick reports the whole new list to the
 * caller. New values go at the end, so the list follows the order of ticking, not that of the
 * items. Unticking the last one reports an empty list.
 */
import { HighlightedCheckbox } from "./HighlightedCheckbox";
import type { CriterionItem } from "./useCriteriaDescription";

interface CohortCriteriaCheckboxListProps<Value extends string> {
  items: readonly CriterionItem<Value>[];
  value: readonly Value[] | null | undefined;
  onChange: (value: Value[]) => void;
}

export const CohortCriteriaCheckboxList = <Value extends string>({
  items,
  value,
  onChange,
}: CohortCriteriaCheckboxListProps<Value>) => {
  const chosen = value ?? [];
  return (
    <div className="-mx-2 flex flex-col gap-0.5">
      {items.map((item) => (
        <HighlightedCheckbox
          key={item.value}
          label={item.label}
          checked={chosen.includes(item.value)}
          onCheckedChange={(checked) =>
            onChange(
              checked ? [...chosen, item.value] : chosen.filter((other) => other !== item.value),
            )
          }
        />
      ))}
    </div>
  );
};
