import {
  useEffect,
  useRef,
  useState,
  type ChangeEvent,
  type ComponentProps,
  type FocusEvent,
} from "react";
import { useTranslation } from "react-i18next";
import { currencySymbol } from "../../../core/money/money";
import { useKeyboardAwareFocus } from "../../keyboard/useKeyboardAwareFocus";
import { mergeRefs } from "../../mergeRefs";
import { InputWrapper } from "../InputWrapper";
import type { InputStatus } from "../useInputState";
import { dropDecimals } from "./dropDecimals";
import { cleanNumberText, keepInBounds } from "./numberText";
import { pointForComma } from "./pointForComma";

/** The API takes no larger whole number. */
const largestInt = 2 ** 31 - 1;

export interface NumberInputProps extends Omit<ComponentProps<"input">, "className"> {
  noControls?: boolean;
  isFloat?: boolean;
  fractionDigits?: number;
  error?: boolean;
  status?: InputStatus;
  /** Shows this currency's symbol beside an amount. */
  currency?: string;
  /** Scrolling over the field leaves the number alone. */
  noWheelControl?: boolean;
  /** Hears the number itself, or null for an empty field. */
  onValueChange?: (value: number | null) => void;
}

export const NumberInput = ({
  ref,
  noControls = false,
  isFloat = false,
  fractionDigits = 2,
  status,
  error = status === "error",
  currency,
  noWheelControl = false,
  onValueChange,
  onChange,
  onFocus,
  onBlur,
  ...props
}: NumberInputProps) => {
  const { i18n } = useTranslation();
  const input = useRef<HTMLInputElement>(null);
  const [ignoresWheel] = useState(noWheelControl);
  const keyboard = useKeyboardAwareFocus();
  const { min, max, disabled = false } = props;

  useEffect(() => {
    const element = input.current;
    if (!ignoresWheel || !element) return undefined;
    const cancel = (event: WheelEvent) => event.preventDefault();
    element.addEventListener("wheel", cancel, { passive: false });
    return () => element.removeEventListener("wheel", cancel);
  }, [ignoresWheel]);

  useEffect(() => {
    if (!input.current) return undefined;
    return isFloat ? pointForComma(input.current) : dropDecimals(input.current);
  }, [isFloat]);

  const change = (event: ChangeEvent<HTMLInputElement>) => {
    const element = event.currentTarget;
    const cleaned = cleanNumberText(element.value, isFloat, fractionDigits);
    if (cleaned !== element.value) element.value = cleaned;
    onChange?.(event);
    onValueChange?.(cleaned ? Number(cleaned) : null);
  };

  const leave = (event: FocusEvent<HTMLInputElement>) => {
    if (!onBlur) {
      if (min !== undefined || max !== undefined)
        console.warn('To be able to use "min" or "max" provide "onBlur" as well');
      return;
    }
    const element = event.currentTarget;
    const kept = keepInBounds(element.value, min, max ?? (isFloat ? undefined : largestInt));
    if (kept !== element.value) element.value = kept;
    onBlur(event);
  };

  return (
    <InputWrapper
      state={disabled ? "disabled" : error ? "error" : "default"}
      className={currency && "input-wrapper--currency"}
      decoratorRight={
        currency ? (
          <span className="input-wrapper__currency text-neutral-medium">
            {currencySymbol(i18n.language, currency)}
          </span>
        ) : undefined
      }
    >
      <input
        // An empty placeholder still tells the style sheet whether the field is empty.
        placeholder=" "
        inputMode={isFloat ? "decimal" : "numeric"}
        {...props}
        ref={mergeRefs(input, ref)}
        type="number"
        step={props.step ?? (isFloat ? "any" : undefined)}
        aria-invalid={error || undefined}
        className={noControls ? "input-number-no-controls" : undefined}
        onChange={onChange || onValueChange ? change : undefined}
        onFocus={(event) => {
          keyboard.onFocus(event);
          onFocus?.(event);
        }}
        onBlur={leave}
      />
    </InputWrapper>
  );
};
