/*
 * Makes the benefit and the code text of an offer from its percentage. From 100 up it is a free
 * reward; below that, a draw chooses between a percentage, a flat amount and a before-and-after
 * price.
 */
import type { Random } from "../../random";
import type { VoucherRecord } from "../records";

/** What a code or a link gives. */
export const voucherOf = (random: Random, id: string, percent: number): VoucherRecord => {
  const voucher = { id: `voucher-${id}` };
  if (percent >= 100)
    return {
      ...voucher,
      __typename: "VoucherReward",
      quantity: random.pick([null, 1, 2]),
      reward: { fr: "offert", en: "free" },
    };
  const draw = random.next();
  if (draw < 0.7) return { ...voucher, __typename: "VoucherPercentDiscount", amount: percent };
  if (draw < 0.85)
    return { ...voucher, __typename: "VoucherFlatDiscount", amount: percent * 50, currency: "EUR" };
  const previousAmount = random.between(4, 30) * 500 - 10;
  // Rounds to tens: 4990 at 20 percent off becomes 3990.
  const nextAmount = Math.round((previousAmount * (100 - percent)) / 1000) * 10;
  return {
    ...voucher,
    __typename: "VoucherAmountCurrencyUpdate",
    currency: "EUR",
    previousAmount,
    nextAmount,
  };
};

/**
 * NFD splits accents from their letters, so only the marks are dropped: "Café Théâtre" with 20
 * gives CAFETHEA20.
 */
export const codeOf = (name: string, percent: number) =>
  `${name
    .normalize("NFD")
    .replace(/[^A-Za-z]/g, "")
    .slice(0, 8)
    .toUpperCase()}${percent}`;
