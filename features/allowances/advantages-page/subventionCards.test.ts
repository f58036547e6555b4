import { expect, test } from "vitest";
import type { UserSubventionCardFragment } from "./AdvantagesPage.generated";
import type { SubventionCard } from "./subventionCard";
import { useUserSubventionCardDisplay } from "./useUserSubventionCardDisplay";

const base = {
  id: "1",
  name: "An allowance",
  state: "PUBLISHED",
  icon: null,
  spendingModes: ["APP", "REIMBURSEMENT"],
  startsAt: null,
  endsAt: null,
  hasSmartCardAvailable: false,
} as const;
type Card<Kind> = Extract<UserSubventionCardFragment, { __typename: Kind }>;

const fund = (amountConsumed: number, more: Partial<SubventionCard> = {}) =>
  ({
    ...base,
    __typename: "SubventionFundDomain",
    type: "FUND",
    amountTotal: 10_000,
    amountConsumed,
    ...more,
  }) as SubventionCard;

const percentage = (total: number, remaining: number): SubventionCard => {
  const card: Omit<Card<"SubventionDiscountPercentageDomain">, "spendingModes"> = {
    ...base,
    __typename: "SubventionDiscountPercentageDomain",
    type: "DISCOUNT_PERCENTAGE",
    percentageDiscounted: 20,
    discountPercentageMaxConsumableAmount: 4000,
    discountPercentageAmountConsumed: 1000,
    discountPercentageQuantityTotal: total,
    discountPercentageQuantityRemaining: remaining,
    discountPercentageQuantityConsumed: total - remaining,
  };
  return { ...card, spendingModes: ["APP"] };
};

const amount: SubventionCard = {
  ...base,
  spendingModes: ["APP"],
  __typename: "SubventionDiscountAmountDomain",
  type: "DISCOUNT_AMOUNT",
  discountAmountAmountDiscounted: 400,
  discountAmountQuantityTotal: 8,
  discountAmountQuantityConsumed: 8,
};

const fixedPrice = (used: number, left: number): SubventionCard => {
  const card: Omit<Card<"SubventionFixedPriceDomain">, "spendingModes"> = {
    ...base,
    __typename: "SubventionFixedPriceDomain",
    type: "FIXED_PRICE",
    discountFixedPriceValue: 300,
    discountFixedPriceAmountConsumed: used * 1000,
    discountFixedPriceQuantityTotal: 4,
    discountFixedPriceQuantityConsumed: used,
    discountFixedPriceQuantityRemaining: left,
  };
  return { ...card, spendingModes: ["APP"] };
};

test.each<
  [name: string, card: SubventionCard, consumption: number, offers: boolean, asks: boolean]
>([
  ["a fund in use", fund(2500), 0.25, true, true],
  ["a used-up fund", fund(10_000), 1, false, false],
  ["an ended fund", fund(0, { state: "COMPLETED" }), 0, false, false],
  ["a fund without requests", fund(0, { remainingReimbursementRequests: 0 }), 0, true, false],
  ["a percentage by articles", percentage(4, 1), 0.75, true, false],
  ["a percentage without articles left", percentage(4, 0), 1, false, false],
  ["a percentage by money", percentage(0, 0), 0.25, true, false],
  ["an amount off each article", amount, 0, true, false],
  ["a fixed price", fixedPrice(1, 3), 0.25, true, false],
  ["a fixed price whose budget colleagues have used up", fixedPrice(1, 0), 1, false, false],
])("%s offers what it can", (_name, card, consumption, offers, asks) => {
  expect(useUserSubventionCardDisplay(card)).toMatchObject({
    consumption,
    showsCatalog: offers,
    showsReimbursement: asks,
  });
});
