/*
 * Builds the schema that judges the refund form, with its messages already translated and its
 * limits taken from the chosen allowance. Each field is checked by itself first; then the two
 * amounts are compared, even if other fields have failed.
 */
import i18next, { type TFunction } from "i18next";
import * as z from "zod/mini";
import { percentOf } from "../../../core/money/percentOf";
import type { RefundLimits } from "./refundAmounts";

interface RefundFormOptions extends Pick<RefundLimits, "amountLeft" | "percent"> {
  t: TFunction<"translation", "RefundFormStep">;
  formatMoney: (cents: number) => string;
  /**
   * The latest invoice date that is accepted, fixed when the schema is built.
   */
  now: Date;
}

interface Amounts {
  totalAmount: number;
  refundAmount: number;
}

export const refundFormSchema = ({
  t,
  formatMoney,
  amountLeft,
  percent,
  now,
}: RefundFormOptions) => {
  const required = i18next.t("forms:errors.required");
  // Null is let in as input, since an empty field holds it, but fails like anything below one
  // cent.
  const amount = () =>
    z.custom<number, number | null>((cents) => typeof cents === "number" && cents >= 1, {
      error: t("invalidAmount"),
      abort: false,
    });
  const amountMax = ({ totalAmount }: Amounts) => Math.min(amountLeft, totalAmount);
  const partMax = ({ totalAmount }: Amounts) => percentOf(totalAmount, percent ?? 100);

  // Without aborting, so that the amounts are judged together whatever is still to be filled in.
  return z
    .object({
      trader: z.string().check(z.trim(), z.minLength(1, required)),
      totalAmount: amount(),
      refundAmount: amount(),
      invoiceDate: z
        .custom<Date, Date | null>((day) => day instanceof Date, { error: required, abort: false })
        .check(z.refine((day) => day <= now, t("invoiceDateInvalid"))),
      description: z.string(),
    })
    .check(
      z.superRefine(
        (values: Amounts, context) => {
          // The fixed limit goes first, so one message is given at most. With 5000 left, a total
          // of 8000 and a refund of 6000, it names €50 and the percentage isn't looked at.
          const { refundAmount } = values;
          const message =
            refundAmount > amountMax(values)
              ? `${t("refundAmountMax")} ${formatMoney(amountMax(values))}`
              : refundAmount > partMax(values)
                ? `${t("partialRefundAmountMax1")} ${t("partialRefundAmountMax2", { value: percent })}`
                : undefined;
          if (message) context.addIssue({ code: "custom", path: ["refundAmount"], message });
        },
        {
          // Replaces zod's own condition, which would skip this check after an aborting issue. A
          // missing or zero amount is left to its field's check.
          when: ({ value }) => {
            const { totalAmount, refundAmount } = Object(value) as Partial<Amounts>;
            return Boolean(totalAmount && refundAmount);
          },
        },
      ),
    );
};
