/*
 * Draws one tickable line of a column filter. It keeps no state of its own: a press hands onChange
 * the opposite of the checked prop, and the parent has to render the new value.
 */
import { cn } from "../../../ui/cn";
import { Checkbox } from "../../../ui/forms/inputs/Checkbox";

interface FilterOptionLineProps {
  label: string;
  checked?: boolean;
  onChange: (checked: boolean) => void;
  /** Grey is for those of whom nothing is known. */
  type?: "DEFAULT" | "GREY";
}

export const FilterOptionLine = ({
  label,
  checked = false,
  onChange,
  type = "DEFAULT",
}: FilterOptionLineProps) => (
  <Checkbox
    value="filter"
    label={label}
    checked={checked}
    onCheckedChange={() => onChange(!checked)}
    className={cn(
      "flex w-full rounded-md px-2 py-1.5 hover:bg-neutral-lightest",
      type === "GREY" && "text-neutral-medium italic",
    )}
  />
);
