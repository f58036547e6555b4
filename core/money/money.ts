import { numberFormat } from "./numberFormat";

/** An amount in the currency's minor units, as it travels and is calculated. */
export interface Money {
  amount: number;
  currency: string;
}

const toMoney = (value: number | Money): Money =>
  typeof value === "number" ? { amount: value, currency: "EUR" } : value;

/**
 * The one way in which amounts are written: €10 or €10.50, never €10.5. The decimals of a whole
 * amount can be asked for, as where amounts stand below each other.
 */
export const formatMoney = (value: number | Money, language: string, fixedDecimals?: 0 | 2) => {
  const { amount, currency } = toMoney(value);
  const decimals = fixedDecimals ?? (amount % 100 === 0 ? 0 : 2);
  return numberFormat(language, {
    style: "currency",
    currency,
    minimumFractionDigits: decimals,
    maximumFractionDigits: decimals,
    // The sum makes a negative zero a plain one.
  }).format(amount / 100 + 0);
};

/** "€" for EUR, in the place and form that the language gives it. */
export const currencySymbol = (locale: string, currency: string) =>
  numberFormat(locale, { style: "currency", currency, maximumFractionDigits: 0 })
    .format(0)
    .replaceAll(/\d/g, "")
    .trim();
