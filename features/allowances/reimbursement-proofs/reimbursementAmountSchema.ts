/*
 * Builds the schema that checks one refund amount; the bounds are fixed when it is built, so new
 * ones need a new schema.
 */
import i18next from "i18next";
import * as z from "zod/mini";
import { formatMoney } from "../../../core/money/money";

/** An amount in cents, above 0 and within the bounds that are given, in cents too. */
export const reimbursementAmountSchema = (
  maxAmount?: number,
  availableAmount?: number,
  reimbursementPercentOfAmount?: number,
) => {
  // Looked up while the schema is built, so a later change of language doesn't reach its messages.
  const text = (name: string, values?: Record<string, unknown>) =>
    i18next.t(`translation:ReimbursementDetailAmount.errors.${name}`, values);
  // NaN and Infinity mean no bound, but 0 is one and refuses each amount above it.
  const available = Number.isFinite(availableAmount) ? availableAmount : undefined;
  // maxAmount counts only beside a percent: 3001 passes an available 5000 but fails a maximum of
  // 3000 at 30 percent.
  return z.object({
    amount: z
      .custom<number, number | null>(
        (value) => typeof value === "number" && value > 0,
        text("amountValue"),
      )
      .check(
        z.refine((cents) => available === undefined || cents <= available, {
          error: text("availableAmount", {
            formattedValue: formatMoney(available ?? 0, i18next.language),
          }),
          abort: true,
        }),
        z.refine(
          (cents) =>
            maxAmount === undefined ||
            reimbursementPercentOfAmount === undefined ||
            cents <= maxAmount,
          text("partialRefundAmount", { value: reimbursementPercentOfAmount }),
        ),
      ),
  });
};
