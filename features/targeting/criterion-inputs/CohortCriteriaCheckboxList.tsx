import { cn } from "../../../ui/cn";
import { Checkbox } from "../../../ui/forms/inputs/Checkbox";
import type { CriterionItem } from "./useCriteriaDescription";

interface CohortCriteriaCheckboxListProps<Value extends string> {
  items: readonly CriterionItem<Value>[];
  value: readonly Value[] | null | undefined;
  onChange: (value: Value[]) => void;
}

const row = "flex w-full rounded-md px-2 py-1.5";

/** A tick that stands out while it is set. */
export const HighlightedCheckbox = ({
  label,
  checked,
  onCheckedChange,
}: {
  label: string;
  checked: boolean;
  onCheckedChange: (checked: boolean) => void;
}) => (
  <Checkbox
    label={label}
    checked={checked}
    onCheckedChange={onCheckedChange}
    className={cn(row, checked ? "bg-primary-lightest" : "hover:bg-neutral-lightest")}
  />
);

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
