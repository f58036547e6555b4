/*
 * Draws a Checkbox for each item and turns their ticks into one array. The group keeps no state: a
 * tick builds a new array from `value` for onChange, and the boxes follow once the caller passes
 * it back. With ["b"] held, ticking "a" gives ["b", "a"].
 */
import type { ReactNode } from "react";
import { cn } from "../../cn";
import type { GroupControl } from "../binding";
import type { InputStatus } from "../useInputState";
import { Checkbox } from "./Checkbox";

interface CheckboxGroupProps<Value extends string> extends GroupControl<readonly Value[]> {
  /**
   * Values must be unique, as they are the keys and decide which boxes are ticked. The first
   * item's box receives the group's ref.
   */
  items: readonly { value: Value; label: ReactNode; disabled?: boolean }[];
  name?: string;
  status?: InputStatus;
}

/** Any number of choices; the value keeps the order in which they were ticked. */
export const CheckboxGroup = <Value extends string>({
  ref,
  items,
  value = [],
  onChange,
  onBlur,
  id,
  name,
  disabled = false,
  status,
  className,
  ...aria
}: CheckboxGroupProps<Value>) => (
  <fieldset id={id} className={cn("flex w-full min-w-0 flex-col gap-2", className)} {...aria}>
    {items.map((item, i) => (
      <Checkbox
        key={item.value}
        {...(name && { name })}
        value={item.value}
        label={item.label}
        checked={value.includes(item.value)}
        disabled={disabled || (item.disabled ?? false)}
        {...(status && { status })}
        {...(onBlur && { onBlur })}
        {...(!i && ref && { ref })}
        onCheckedChange={(checked) =>
          onChange?.(
            checked ? [...value, item.value] : value.filter((other) => other !== item.value),
          )
        }
      />
    ))}
  </fieldset>
);
CheckboxGroup.bindsValue = true as const;
