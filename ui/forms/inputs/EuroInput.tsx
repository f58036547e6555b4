import type { ComponentProps } from "react";
import { CurrencyInput } from "./CurrencyInput";

/** An amount that is kept in euros, as the papers that it is copied from have it. */
export const EuroInput = ({ value, onChange, ...props }: ComponentProps<typeof CurrencyInput>) => (
  <CurrencyInput
    {...props}
    value={typeof value === "number" ? Math.round(value * 100) : null}
    onChange={(cents) => onChange?.(cents === null ? null : cents / 100)}
  />
);
EuroInput.bindsValue = true as const;
