import type { TFunction } from "i18next";
import * as z from "zod/mini";
import type { RefundLimits } from "./refundAmounts";

interface RefundFormOptions extends Pick<RefundLimits, "amountLeft" | "percent"> {
  t: TFunction<"translation", "RefundFormStep">;
  formatMoney: (cents: number) => string;
}

interface Amounts {
  totalAmount: number;
  refundAmount: number;
}

export const refundFormSchema = ({ t, formatMoney, amountLeft, percent }: RefundFormOptions) => {
  const required = t("forms:errors.required");
  const now = new Date();
  const amount = () =>
    z.custom<number, number | null>(
      (cents) => typeof cents === "number" && cents >= 1,
      t("invalidAmount"),
    );
  const amountMax = ({ totalAmount }: Amounts) => Math.min(amountLeft, totalAmount);
  const partMax = ({ totalAmount }: Amounts) => (totalAmount * (percent ?? 100)) / 100;

  return z
    .object({
      trader: z.string().check(z.trim(), z.minLength(1, required)),
      totalAmount: amount(),
      refundAmount: amount(),
      invoiceDate: z
        .custom<Date, Date | null>((day) => day instanceof Date, { error: required, abort: true })
        .check(z.refine((day) => day <= now, t("invoiceDateInvalid"))),
      description: z.string(),
    })
    .check(
      z.superRefine(
        (values: Amounts, context) => {
          const { refundAmount } = values;
          const message =
            refundAmount > amountMax(values)
              ? `${t("refundAmountMax")} ${formatMoney(amountMax(values))}`
              : refundAmount > partMax(values)
                ? `${t("partialRefundAmountMax1")} ${t("partialRefundAmountMax2", { value: percent })}`
                : undefined;
          if (message) context.addIssue({ code: "custom", path: ["refundAmount"], message });
        },
        // The amounts are judged as soon as both are there, whatever else is still to be filled in.
        {
          when: ({ value }) => {
            const { totalAmount, refundAmount } = Object(value) as Partial<Amounts>;
            return Boolean(totalAmount && refundAmount);
          },
        },
      ),
    );
};
