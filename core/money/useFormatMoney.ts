import { useCallback } from "react";
import { useTranslation } from "react-i18next";
import { formatMoney } from "./money";

/**
 * Formats cents: whole amounts without decimals unless forced, others with two. The function stays
 * the same until the language or the default currency changes, so effects may depend on it.
 */
export const useFormatMoney = (defaultCurrency?: string) => {
  const { language } = useTranslation().i18n;
  return useCallback(
    (amount: number, currency?: string | null, forceDecimals = false) =>
      formatMoney(
        { amount, currency: currency || defaultCurrency || "EUR" },
        language,
        forceDecimals ? 2 : undefined,
      ),
    [language, defaultCurrency],
  );
};
