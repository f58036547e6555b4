import { cn } from "../../../ui/cn";
import { Checkbox } from "../../../ui/forms/inputs/Checkbox";

interface CheckRowProps {
  label: string;
  checked: boolean;
  disabled?: boolean;
  onToggle: () => void;
}

/** A choice that takes the whole width and stands out while it is made. */
export const CheckRow = ({ label, checked, disabled = false, onToggle }: CheckRowProps) => (
  <Checkbox
    label={label}
    checked={checked}
    disabled={disabled}
    onCheckedChange={onToggle}
    className={cn(
      "flex w-full rounded-md px-2 py-1.5",
      !disabled && (checked ? "bg-primary-lightest" : "hover:bg-neutral-lightest"),
    )}
  />
);
