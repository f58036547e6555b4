/*
 * Lays a Toggle beside its label and description and reports a change as a plain boolean. The
 * caller holds the value; undefined counts as off, which also greys the text.
 */
import { useId, type ReactNode } from "react";
import { cn } from "../../cn";
import { Text } from "../../text/Text";
import type { GroupControl } from "../binding";
import { Toggle } from "./Toggle";

interface DescribedToggleProps extends GroupControl<boolean> {
  label: ReactNode;
  description: ReactNode;
}

/** A switch with its name beside it, and beneath that what it does. */
export const DescribedToggle = ({
  value = false,
  onChange,
  onBlur,
  label,
  description,
}: DescribedToggleProps) => {
  // Ties the three parts together: the label points to the switch by this id, and the switch to
  // its description by the same id with a suffix.
  const id = useId();
  return (
    <div className="flex items-start gap-4">
      <Toggle
        id={id}
        checked={value}
        onChange={({ target }) => onChange?.(target.checked)}
        onBlur={onBlur}
        aria-describedby={`${id}-description`}
        className="shrink-0"
      />
      <div className={cn("transition-colors", !value && "text-neutral-medium")}>
        <label htmlFor={id} className="text-body font-semibold">
          {label}
        </label>
        <Text type="caption" id={`${id}-description`}>
          {description}
        </Text>
      </div>
    </div>
  );
};
