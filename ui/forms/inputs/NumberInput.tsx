import type { KeyboardEvent } from "react";
import { useTranslation } from "react-i18next";
import { currencySymbol } from "../../../core/money/money";
import { NumberSteps } from "./NumberSteps";
import { NumberText, type NumberTextProps } from "./NumberText";

/** The API takes no larger whole number. */
const largestInt = 2 ** 31 - 1;

export interface NumberInputProps extends Omit<NumberTextProps, "max" | "min" | "step"> {
  /** The nearest number that the bounds allow replaces one outside them; 0 allows all. */
  min?: number;
  max?: number;
  step?: number;
  noControls?: boolean;
  isFloat?: boolean;
  fractionDigits?: number;
  /** What a whole number counts, where not everything that is typed beside it will do. */
  unit?: "months";
  /** Shows this currency's symbol beside an amount. */
  currency?: string;
}

export const NumberInput = ({
  value = null,
  onChange,
  onBlur,
  onKeyDown,
  min = 0,
  isFloat = false,
  max = isFloat ? 0 : largestInt,
  step = 1,
  noControls = false,
  fractionDigits = 2,
  unit,
  currency,
  ...props
}: NumberInputProps) => {
  const { language } = useTranslation().i18n;

  const keepInBounds = (number: number) => {
    if (min && number < min) return min;
    return max && number > max ? max : number;
  };
  const move = (direction: -1 | 1) =>
    // Tenths don't add up exactly.
    onChange?.(keepInBounds(Number(((value || 0) + direction * step).toFixed(10))));
  const moveByKey = (event: KeyboardEvent<HTMLInputElement>) => {
    onKeyDown?.(event);
    if (event.defaultPrevented || !["ArrowDown", "ArrowUp"].includes(event.key)) return;
    event.preventDefault();
    move(event.key === "ArrowUp" ? 1 : -1);
  };

  return (
    <NumberText
      // An empty placeholder still tells the style sheet whether the field is empty.
      placeholder=" "
      {...props}
      kind={isFloat ? "decimal" : (unit ?? "whole")}
      fractionDigits={isFloat ? fractionDigits : 0}
      role="spinbutton"
      aria-valuenow={value ?? undefined}
      aria-valuemin={min || undefined}
      aria-valuemax={max || undefined}
      value={value}
      onChange={onChange}
      onKeyDown={moveByKey}
      onBlur={() => {
        const kept = value === null ? null : keepInBounds(value);
        if (!Object.is(kept, value)) onChange?.(kept);
        onBlur?.();
      }}
      className={currency && "input-wrapper--currency"}
      decoratorRight={
        <>
          {currency && (
            <span className="input-wrapper__currency text-neutral-medium">
              {currencySymbol(language, currency)}
            </span>
          )}
          {!noControls && !props.disabled && <NumberSteps onStep={move} />}
        </>
      }
    />
  );
};
NumberInput.bindsValue = true as const;
