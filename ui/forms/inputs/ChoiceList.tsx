/*
 * Draws native radio buttons as labelled rows and reports the picked value in place of the event.
 * The choice stays with the caller: `value` decides which radio is checked, and null, or a value
 * that no item has, leaves them all unchecked. The first radio receives the ref.
 */
import { useId, type ReactElement, type ReactNode } from "react";
import { cn } from "../../cn";
import { KitIcon, type KitIconName } from "../../icons/KitIcon";
import type { GroupControl } from "../binding";
import type { InputStatus } from "../useInputState";
import "./choices.css";

interface Choice<Value extends string> {
  value: Value;
  label: ReactNode;
  icon?: KitIconName | ReactElement;
  disabled?: boolean;
}

interface ChoiceListProps<Value extends string> extends GroupControl<Value | null> {
  items: readonly Choice<Value>[];
  name?: string;
  status?: InputStatus;
}

/** One choice of a few that are all in sight. */
export const ChoiceList = <Value extends string>({
  ref,
  items,
  value = null,
  onChange,
  onBlur,
  name,
  id,
  disabled = false,
  status,
  className,
  ...aria
}: ChoiceListProps<Value>) => {
  // Browsers group radios by name, so two unnamed lists in one form need different ones to keep
  // their choices apart. A given `name` takes its place.
  const group = useId();
  return (
    <div
      role="radiogroup"
      id={id}
      aria-invalid={status === "error" || undefined}
      className={cn("flex w-full flex-col gap-2", className)}
      {...aria}
    >
      {items.map((item, i) => (
        <label key={item.value} className="choice">
          <input
            type="radio"
            name={name ?? group}
            value={item.value}
            checked={item.value === value}
            disabled={disabled || item.disabled}
            ref={i ? undefined : ref}
            onChange={() => onChange?.(item.value)}
            onBlur={onBlur}
          />
          {typeof item.icon === "string" ? <KitIcon name={item.icon} size={24} /> : item.icon}
          <span className="text-body">{item.label}</span>
        </label>
      ))}
    </div>
  );
};
// Read by markersOf; `true` means that the form's value needs no translating.
ChoiceList.bindsValue = true as const;
