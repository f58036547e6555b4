/*
 * Renders a native checkbox inside its label, with a check icon and a dash beside it for the style
 * sheet to work with. A change is reported twice, first to onChange as the event, then to
 * onCheckedChange as a plain boolean.
 */
import { useLayoutEffect, useRef, type ComponentProps, type ReactNode } from "react";
import { cn } from "../../cn";
import { KitIcon } from "../../icons/KitIcon";
import { mergeRefs } from "../../mergeRefs";
import type { InputStatus } from "../useInputState";
import "./choices.css";

interface CheckboxProps extends Omit<ComponentProps<"input">, "type" | "checked"> {
  label?: ReactNode;
  /** "indeterminate" stands for a group of which only some are ticked. */
  checked?: boolean | "indeterminate" | undefined;
  onCheckedChange?: (checked: boolean) => void;
  status?: InputStatus;
}

/** A labelled checkbox; without `checked` it keeps its own state, as in a FormField. */
export const Checkbox = ({
  ref,
  label,
  checked,
  onCheckedChange,
  onChange,
  status,
  className,
  ...props
}: CheckboxProps) => {
  const input = useRef<HTMLInputElement>(null);
  const indeterminate = checked === "indeterminate";

  useLayoutEffect(() => {
    // HTML has no attribute for this state, only a property on the element, so it can't be passed
    // as a prop. The layout effect sets it before the browser paints.
    if (input.current) input.current.indeterminate = indeterminate;
  }, [indeterminate]);

  // The key remounts the box when its `value` changes, so one that keeps its own state doesn't
  // carry its tick over to another value.
  return (
    <label
      key={String(props.value)}
      className={cn(
        "checkbox",
        props.disabled && "checkbox--disabled",
        checked === true && "checkbox--checked",
        status === "error" && "checkbox--error",
        className,
      )}
    >
      <span className="checkbox__box">
        <input
          {...props}
          ref={mergeRefs(input, ref)}
          type="checkbox"
          className="checkbox__checker"
          {...(checked !== undefined && { checked: checked === true })}
          onChange={(event) => {
            // An indeterminate box is given to the input as unchecked, so the first click on it
            // reports true.
            onChange?.(event);
            onCheckedChange?.(event.target.checked);
          }}
        />
        <KitIcon name="Check12Outline" size={12} className="checkbox__mark" />
        <span className="checkbox__dash" />
      </span>
      {label && <span className="checkbox__label text-body">{label}</span>}
    </label>
  );
};
