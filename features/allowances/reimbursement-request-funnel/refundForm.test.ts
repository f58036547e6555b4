/*
 * Checks the limits of a refund from two sides: the messages that the form's schema gives for
 * typed amounts, and the refund and remaining amount that are computed from an allowance. All
 * amounts are in cents, and no real translations are loaded.
 */
import type { TFunction } from "i18next";
import { expect, test } from "vitest";
import { computeRefund, refundLimits } from "./refundAmounts";
import { refundFormSchema } from "./refundFormSchema";
import type { FunnelAdvantageFragment } from "./ReimbursementRequestFunnel.generated";

/**
 * Gives the key itself and, if there is one, its value, so the expected messages below can be read
 * as "key value".
 */
const t = ((key: string, values?: { value: number }) =>
  [key, values?.value].filter(Boolean).join(" ")) as unknown as TFunction<
  "translation",
  "RefundFormStep"
>;

interface Expense {
  left?: number;
  percent?: number;
  total: number | null;
  refund: number | null;
}

/**
 * Keeps only the messages on the refund. An empty `trader` also takes the date away, which makes
 * other fields fail at the same time.
 */
const refundErrors = ({ left = 5000, percent, total, refund }: Expense, trader = "Shop") =>
  refundFormSchema({
    t,
    formatMoney: (cents) => `€${cents / 100}`,
    now: new Date(2026, 5, 1),
    amountLeft: left,
    percent: percent ?? null,
  })
    .safeParse({
      trader,
      totalAmount: total,
      refundAmount: refund,
      invoiceDate: trader ? new Date(2026, 0, 5) : null,
      description: "",
    })
    .error?.issues.filter(({ path }) => path[0] === "refundAmount")
    .map(({ message }) => message);

// With 30 % of 20,000 the part is 6000: 6100 stays under the 10,000 left and so fails on the part
// alone, while exactly 6000 passes.
test.each<[Expense, string | undefined]>([
  [{ total: 8000, refund: 6000 }, "refundAmountMax €50"],
  [{ total: 3000, refund: 3001 }, "refundAmountMax €30"],
  [{ total: 3000, refund: 3000 }, undefined],
  [{ total: 3000, refund: 0 }, "invalidAmount"],
  [{ total: 3000, refund: null }, "invalidAmount"],
  [{ left: 0, total: 3000, refund: 1 }, "refundAmountMax €0"],
  [
    { left: 10_000, percent: 30, total: 20_000, refund: 6100 },
    "partialRefundAmountMax1 partialRefundAmountMax2 30",
  ],
  [{ left: 10_000, percent: 30, total: 20_000, refund: 6000 }, undefined],
])("a refund of %j says: %s", (expense, message) => {
  expect(refundErrors(expense)?.[0]).toBe(message);
  // The same while the rest of the form is still empty.
  expect(refundErrors(expense, "")?.[0]).toBe(message);
});

// 30 % of 20,000 would be 6000, but 5000 are left. 10 % of 3333 is 333.3 and gets cut to 333.
test.each([
  [20_000, 5000, 30, 5000],
  [3333, 5000, 10, 333],
  [0, 5000, 30, 0],
  [null, 5000, 30, null],
])("of %s cents with %s left, %s %% are %s", (total, amountLeft, percent, refund) => {
  expect(computeRefund(total, { amountLeft, percent })).toBe(refund);
});

test("only funds pay expenses back", () => {
  const advantage = (type: string) =>
    ({
      amountTotal: 10_000,
      amountConsumed: 2500,
      node: { __typename: type },
    }) as FunnelAdvantageFragment;
  expect(refundLimits(advantage("SubventionFund")).amountLeft).toBe(7500);
  expect(refundLimits(advantage("SubventionDiscountAmount")).amountLeft).toBe(0);
});
