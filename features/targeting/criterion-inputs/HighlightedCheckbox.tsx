/*
 * Makes the shared checkbox a full-width row with a background for the ticked state and another
 * for hovering. A disabled row gets neither, even when it is ticked.
 */
import { cn } from "../../../ui/cn";
import { Checkbox } from "../../../ui/forms/inputs/Checkbox";

interface HighlightedCheckboxProps {
  label: string;
  checked: boolean;
  disabled?: boolean;
  onCheckedChange: (checked: boolean) => void;
}

/** A tick that stands out while it is set. */
export const HighlightedCheckbox = ({ disabled = false, ...props }: HighlightedCheckboxProps) => (
  <Checkbox
    {...props}
    disabled={disabled}
    className={cn(
      "flex w-full rounded-md px-2 py-1.5",
      !disabled && (props.checked ? "bg-primary-lightest" : "hover:bg-neutral-lightest"),
    )}
  />
);
