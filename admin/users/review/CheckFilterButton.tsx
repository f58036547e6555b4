/*
 * Draws the button of a filter, used both before its panel has loaded and as the trigger of the
 * popover, with passed props overriding the defaults.
 */
import { Button, type ButtonProps } from "../../../ui/controls/Button";

/**
 * Values are plain strings here; the narrower type lives in `CheckFilter`.
 */
export interface CheckFilterMenuProps {
  label: string;
  options: readonly { value: string; label: string }[];
  chosen: readonly string[];
  onToggle: (value: string) => void;
}

export const CheckFilterButton = ({ label, ...props }: ButtonProps & { label: string }) => (
  <Button
    variant="stroke"
    color="neutral"
    iconRight="ChevronDownOutline"
    aria-haspopup="dialog"
    {...props}
  >
    {label}
  </Button>
);
