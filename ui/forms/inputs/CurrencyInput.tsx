import { EuroInput, type EuroInputProps } from "./EuroInput";

/** An amount typed in euros and held in whole cents, so that no sum is ever off by one. */
export const CurrencyInput = ({ value, onChange, ...props }: EuroInputProps) => (
  <EuroInput
    {...props}
    value={typeof value === "number" ? value / 100 : null}
    onChange={(euros) => onChange?.(euros === null ? null : Math.round(euros * 100))}
  />
);
CurrencyInput.bindsValue = true as const;
