import { numberFormat } from "./numberFormat";

/** An amount in the currency's minor units, as it travels and is calculated. */
export interface Money {
  amount: number;
  currency: string;
}

const toMoney = (value: number | Money): Money =>
  typeof value === "number" ? { amount: value, currency: "EUR" } : value;

export const formatMoney = (value: number | Money, language: string, decimals: 0 | 2) => {
  const { amount, currency } = toMoney(value);
  return numberFormat(language, {
    style: "currency",
    currency,
    minimumFractionDigits: decimals,
    maximumFractionDigits: decimals,
  }).format(amount / 100);
};

/** "€" for EUR, in the place and form that the language gives it. */
export const currencySymbol = (locale: string, currency: string) =>
  numberFormat(locale, { style: "currency", currency, maximumFractionDigits: 0 })
    .format(0)
    .replaceAll(/\d/g, "")
    .trim();
