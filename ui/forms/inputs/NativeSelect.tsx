import type { ComponentProps } from "react";
import { cn } from "../../cn";
import { InputWrapper } from "../InputWrapper";
import type { InputStatus } from "../useInputState";

interface NativeSelectProps extends ComponentProps<"select"> {
  /** Or the option elements themselves, as children. */
  options?: readonly { value: string; label: string; disabled?: boolean }[];
  /** Stands for "nothing chosen yet". */
  placeholder?: string;
  status?: InputStatus;
}

/** The platform's own select: on a phone, its wheel or sheet. */
export const NativeSelect = ({
  options = [],
  placeholder,
  status,
  disabled = false,
  className,
  children,
  ...props
}: NativeSelectProps) => (
  <InputWrapper
    state={disabled ? "disabled" : (status ?? "default")}
    className={cn("input-wrapper--select", className)}
    decoratorRight="ChevronDownOutline"
  >
    <select {...props} disabled={disabled}>
      {placeholder !== undefined && <option value="">{placeholder}</option>}
      {options.map((option) => (
        <option key={option.value} value={option.value} disabled={option.disabled}>
          {option.label}
        </option>
      ))}
      {children}
    </select>
  </InputWrapper>
);
