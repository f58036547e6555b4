import i18next from "i18next";
import { numberFormat } from "./numberFormat";

/** With as few decimals as the amount needs: €15, €15.5, €15.55. */
export const formatCents = (amount: number, currency: string): string =>
  numberFormat(i18next.language, {
    style: "currency",
    currency,
    minimumFractionDigits: 0,
    maximumFractionDigits: 2,
  }).format(amount / 100);
