/*
 * Checks the pure rules behind a cart line: how much stock it has, which quantities can be chosen,
 * when an allowance expires and why a percentage falls short. Table rows give only the facts that
 * matter, and the line builder or the allowance fixtures supply the rest. The quantity test chains
 * three functions, from allowance to limit to options, so it covers how they fit together.
 */
import { expect, test } from "vitest";
import { SubventionState } from "../../../core/graphql/types.generated";
import {
  lineQuantityLimit,
  percentageShortfall,
  readLineAllowance,
  type DiscountSubvention,
} from "./lineAllowance";
import { readLineStock, type CartLine } from "./lineStock";
import { quantityOptions } from "./quantityOptions";

const product = {
  __typename: "Product",
  id: "product",
  name: "Cinema",
  metadata: null,
  brand: { __typename: "Brand", id: "brand", name: "Cinélune", logo: null },
  discount: null,
} as const;

interface Facts {
  id?: string;
  inventoryQuantity?: number | null;
  quantity?: number;
  date?: Date;
  /**
   * Picks the type of variant and is separate from date, so that a dated ticket lacking its day
   * can be built.
   */
  isDated?: boolean;
  /**
   * Laid over the default amounts without recomputing the others: a discountAmount of 500 leaves
   * amount at 3000.
   */
  amounts?: Partial<CartLine["amounts"]>;
  allowance?: CartLine["discountSubvention"];
}

/**
 * Builds a complete line from a few facts. The default id is also the key under which the stock
 * test passes a dated stock. The variant's id is fixed, so built lines with the same date share
 * their stock.
 */
const line = ({
  id = "line",
  inventoryQuantity = -1,
  quantity = 1,
  date,
  isDated = false,
  amounts,
  allowance = null,
}: Facts): CartLine => ({
  __typename: "CartItem",
  id,
  hasExpired: false,
  quantity,
  amounts: {
    __typename: "CartItemAmounts",
    currency: "EUR",
    amount: 3000,
    discountAmount: 0,
    unitPriceBeforeTaxes: 3000,
    unitPriceAfterTaxes: 3000,
    totalPriceBeforeTaxes: 3000,
    totalPriceAfterTaxes: 3000,
    discountSubventionAmount: 0,
    totalDiscountSubventionAmount: 0,
    subventionDiscountBudgetOverage: 0,
    ...amounts,
  },
  discountSubvention: allowance,
  metadata: { __typename: "CartItemMetadata", date: date ?? null, time: null, beneficiaries: null },
  productVariant: {
    __typename: isDated ? "ProductVariantPriceDynamic" : "ProductVariantPriceFixed",
    id: "variant",
    inventoryQuantity,
    priceCurrency: "EUR",
    product,
  },
  offer: {
    __typename: "OfferTicket",
    id: "offer",
    displayNoMoreItemsAvailableMessage: false,
    campaign: null,
  },
});

/**
 * Leaves 4 - 3 = 1 article, hence the single choice that the quantity test expects for amountOff.
 */
const quota = {
  id: "allowance",
  state: SubventionState.Published,
  endsAt: null,
  viewerQuantityTotal: 4,
  viewerQuantityConsumed: 3,
};
const amountOff: DiscountSubvention = {
  __typename: "SubventionDiscountAmount",
  productQuantity: 4,
  amountDiscounted: 400,
  ...quota,
};
const fixedPrice: DiscountSubvention = {
  __typename: "SubventionFixedPrice",
  priceValue: 500,
  ...quota,
};
const percentage: DiscountSubvention = {
  __typename: "SubventionDiscountPercentage",
  discountPercentageProductQuantity: 4,
  viewerTotalBudget: 5000,
  viewerConsumedBudget: 0,
  percentageDiscounted: 50,
  maxAmountDiscountedByGrantee: null,
  maxAmountDiscountedPerArticle: null,
  ...quota,
};

/**
 * Months count from 0, so this is the 12th of June.
 */
const day = new Date(2026, 5, 12);
const limitless = Number.POSITIVE_INFINITY;
// The columns are the case's name, the line's facts, the dated stock and the expected answer. The
// helper stock can be called here, above its definition, because function declarations are
// hoisted.
test.each<[string, Facts, number | undefined, ReturnType<typeof readLineStock>]>([
  ["enough", { inventoryQuantity: 3, quantity: 2 }, undefined, stock(3)],
  ["fewer than wanted", { inventoryQuantity: 3, quantity: 5 }, undefined, stock(3, "exceeded")],
  ["none left", { inventoryQuantity: 0, quantity: 5 }, undefined, stock(0, "out")],
  ["an absent number is none", { inventoryQuantity: null }, undefined, stock(0, "out")],
  ["-1 has no limit", { inventoryQuantity: -1, quantity: 10 }, undefined, stock(limitless)],
  ["a dated ticket without its day", { isDated: true }, 5, stock(0, "out")],
  ["a day not known yet blocks nothing", { isDated: true, date: day }, undefined, stock(undefined)],
  ["a day that is sold out", { isDated: true, date: day }, 0, stock(0, "out")],
  ["a day with few", { isDated: true, date: day, quantity: 4 }, 3, stock(3, "exceeded")],
])("stock: %s", (_case, facts, dated, expected) => {
  const only = line(facts);
  // The line has to be in the list too, since the wanted quantity is summed from there. An
  // undefined dated stock becomes an empty record, meaning not known yet, whereas 0 is passed on
  // and means sold out.
  expect(readLineStock(only, [only], dated === undefined ? {} : { line: dated })).toEqual(expected);
});

function stock(count: number | undefined, state?: "exceeded" | "out") {
  return { stock: count, isOutOfStock: state === "out", isExceeded: state === "exceeded" };
}

// Together they want 3 + 2 = 5 out of 4, so both are exceeded, though each would fit alone.
test("two lines of the same article share its stock", () => {
  const lines = [line({ id: "a", inventoryQuantity: 4, quantity: 3 })];
  lines.push(line({ id: "b", inventoryQuantity: 4, quantity: 2 }));
  expect(lines.map((one) => readLineStock(one, lines, {}).isExceeded)).toEqual([true, true]);
});

// Expected texts list the labels, with parentheses around an option that can't be chosen. With 50
// in stock and amountOff the limit is min(50, 1) = 1, so a held 2 is appended as (2).
test.each([
  ["the stock", null, 3, 1, "1 2 3"],
  ["ten at most", null, limitless, 1, "1 2 3 4 5 6 7 8 9 10"],
  ["an allowance's quota", amountOff, 50, 1, "1"],
  ["a fixed price cuts nothing", fixedPrice, 3, 1, "1 2 3"],
  ["what the cart holds is shown, but can't be chosen", amountOff, 50, 2, "1 (2)"],
  ["sold out", null, 0, 0, "(0)"],
])("quantities: %s", (_case, allowance, count, shown, expected) => {
  // Without an allowance readLineAllowance gives undefined, and the limit is the stock itself.
  const limit = lineQuantityLimit(count, readLineAllowance({ discountSubvention: allowance }));
  const options = quantityOptions(limit, shown);
  expect(options.map((it) => (it.disabled ? `(${it.label})` : it.label)).join(" ")).toBe(expected);
});

// Seen from the 12th at 22:00, an end on the 12th at 9:00 still holds because it is moved to the
// end of that day, while an end on the 11th at 23:59 is over. A completed allowance is expired
// even without an end.
test.each([
  ["on its last day", new Date(2026, 5, 12, 9), SubventionState.Published, false],
  ["the day after", new Date(2026, 5, 11, 23, 59), SubventionState.Published, true],
  ["closed", null, SubventionState.Completed, true],
])("an allowance %s", (_case, endsAt, state, isExpired) => {
  const allowance = { ...amountOff, endsAt, state };
  // Passed in, so that the outcome doesn't depend on the clock.
  const now = new Date(2026, 5, 12, 22);
  expect(readLineAllowance({ discountSubvention: allowance }, now)?.isExpired).toBe(isExpired);
});

// The reduction of 1250 exceeds a cap of 500 but not one of 1250, as the comparison is strict.
// Without a cap, the overage of 250 is what gives budgetExcess.
test.each([
  ["capped per article", 500, 0, "maxAmountPerArticleExcess"],
  ["the budget ran out", null, 250, "budgetExcess"],
  ["in full", 1250, 0, undefined],
])("a percentage %s", (_case, cap, overage, expected) =>
  expect(
    percentageShortfall(
      line({
        // 2500 after the product's discount: half of it is 1250.
        amounts: { discountAmount: 500, subventionDiscountBudgetOverage: overage },
        allowance: { ...percentage, maxAmountDiscountedPerArticle: cap },
      }),
    ),
  ).toBe(expected),
);
