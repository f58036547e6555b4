import type { ComponentProps } from "react";
import { cn } from "../../cn";
import { KitIcon } from "../../icons/KitIcon";
import type { InputStatus } from "../useInputState";
import "./toggle.css";

interface ToggleProps extends Omit<ComponentProps<"input">, "type" | "size"> {
  checkedColor?: "primary";
  size?: "small" | "medium" | "large";
  status?: InputStatus;
}

const ignore = () => undefined;

/** An on/off switch that shows `checked`; without it, it keeps its own state, as in a FormField. */
export const Toggle = ({
  checked,
  checkedColor = "primary",
  size = "medium",
  disabled = false,
  status: _status,
  onChange = ignore,
  className,
  ...props
}: ToggleProps) => (
  <label
    className={cn(
      "toggle",
      disabled
        ? "toggle--disabled"
        : checked !== undefined && `toggle--${checked ? "" : "un"}checked`,
      checkedColor === "primary" && "toggle--primary",
      `toggle--${size}`,
      className,
    )}
  >
    <input
      {...props}
      type="checkbox"
      // eslint-disable-next-line jsx-a11y/role-has-required-aria-props -- a checkbox says it itself
      role="switch"
      disabled={disabled}
      onChange={onChange}
      {...(checked !== undefined && { checked })}
    />
    <span className="toggle__track">
      {size !== "small" && (
        <>
          <KitIcon name="CheckOutline" size={24} className={`icon--checked icon--left-${size}`} />
          <KitIcon
            name="CrossCircleOutline"
            size={24}
            className={`icon--cross icon--right-${size}`}
          />
        </>
      )}
      <span className="toggle__knob" />
    </span>
  </label>
);
