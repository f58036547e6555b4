import { useState } from "react";
import { useTranslation } from "react-i18next";
import { currencySymbol } from "../../../core/money/money";
import { numberFormat } from "../../../core/money/numberFormat";
import type { ValueControl } from "../binding";
import { TextField, type TextFieldProps } from "../TextField";
import { parseCents } from "./parseCents";

interface CurrencyInputProps
  extends
    Omit<TextFieldProps, "value" | "onChange" | "onBlur" | "ref" | "type">,
    // In whole cents, so that no sum is ever off by one.
    ValueControl<number | null> {
  currency?: string;
}

const write = (cents: number | null | undefined, language: string) =>
  typeof cents === "number"
    ? numberFormat(language, {
        minimumFractionDigits: cents % 100 ? 2 : 0,
        maximumFractionDigits: 2,
      }).format(cents / 100)
    : "";

/** An amount typed in euros and held in cents. */
export const CurrencyInput = ({
  ref,
  value = null,
  onChange,
  onBlur,
  currency = "EUR",
  ...props
}: CurrencyInputProps) => {
  const { language } = useTranslation().i18n;
  const [text, setText] = useState<string>();
  const shown = text !== undefined && parseCents(text, language) === value;

  const change = (typed: string) => {
    // A lone minus or comma is the start of an amount.
    const cents = /^[-,.]{1,2}$/.test(typed) ? null : parseCents(typed, language);
    if (cents === undefined) return;
    setText(typed);
    if (cents !== value) onChange?.(cents);
  };

  return (
    <TextField
      inputMode="decimal"
      autoComplete="off"
      {...props}
      ref={ref}
      value={shown || (text && value === null) ? text : write(value, language)}
      onChange={(event) => change(event.target.value)}
      onBlur={() => {
        setText(undefined);
        onBlur?.();
      }}
      decoratorRight={
        <span className="text-neutral-medium">{currencySymbol(language, currency)}</span>
      }
    />
  );
};
CurrencyInput.bindsValue = true as const;
