/*
 * Works out what a cart costs and who pays it. Each line is priced first, with its product
 * discount and then its allowance; funds share what remains, and the person pays the rest plus a
 * card fee. Nothing is written to the database here: used budgets are only tracked in memory,
 * between lines of one cart. The order of lines matters, because earlier ones draw on a shared
 * budget first.
 */
import { allowanceTotalPrice } from "../../core/pricing/allowancePrice";
import { amountLeft, fundsOf, grantOf, type Granted } from "../allowances/grants";
import type { DiscountRecord, FundRecord } from "../allowances/records";
import { covers } from "../allowances/scope";
import { usageOf, type Used } from "../allowances/usage";
import type { Database } from "../database";
import type { CartItemRecord, CartRecord } from "./records";
import { shareFunds, type FundShare } from "./shareFunds";
import type { Shop } from "./shop";

/** In cents, for an order that is paid by card. */
const cardFee = 20;
const feeTaxes = 0.2;

interface PricedLine {
  item: CartItemRecord;
  /** Of one article, after the product's discount. */
  unitPrice: number;
  /** Of all, before the allowance. */
  total: number;
  /** What the allowance takes off the line. */
  discount: number;
  /** What it would take off besides, had its budget lasted. */
  overage: number;
}

/**
 * What is left is the fund's amount before this cart takes its share.
 */
interface PricedFund extends FundShare {
  granted: Granted<FundRecord>;
  isEnabled: boolean;
  left: number;
}

export const discountOf = (db: Database, item: CartItemRecord): Granted<DiscountRecord> | null => {
  const allowance = db.subventions.get(item.discountSubventionId);
  const grant = allowance && grantOf(db, allowance.id, item.userId);
  // Funds and drafts give no discount on a line, even if an item names one. The two checks also
  // narrow the type to a discount allowance.
  return grant &&
    allowance.__typename !== "SubventionFund" &&
    allowance.__typename !== "SubventionDraft"
    ? { allowance, grant }
    : null;
};

/** The lines in the order in which they were added: the first ones use a shared budget first. */
export const priceLines = (db: Database, items: CartItemRecord[]): PricedLine[] => {
  // What earlier lines of this cart took from each allowance, by its id. It starts empty on each
  // call.
  const used = new Map<string, Used>();
  return items.map((item) => {
    // With an amount of 5000, a discount of 500 and 2 articles, the unit price is 4500 and the
    // total 9000.
    const unitPrice = item.amount - item.discountAmount;
    const total = unitPrice * item.quantity;
    const granted = discountOf(db, item);
    if (!granted) return { item, unitPrice, total, discount: 0, overage: 0 };

    const before = used.get(granted.allowance.id) ?? { amount: 0, quantity: 0 };
    const usage = usageOf(granted, before);
    // The discount is the total less what remains to pay after the allowance, and never below 0.
    const discountWithin = (budget?: number) =>
      Math.max(total - allowanceTotalPrice(unitPrice, item.quantity, usage, budget), 0);
    const discount = discountWithin();
    // Must be noted before the next line is priced, or two lines with the same allowance would
    // both get the full budget.
    used.set(granted.allowance.id, {
      amount: before.amount + discount,
      quantity: before.quantity + item.quantity,
    });
    // Prices the line again as if the budget had no end: 1500 without a limit against 1000 within
    // it leaves an overage of 500.
    const overage = discountWithin(Number.POSITIVE_INFINITY) - discount;
    return { item, unitPrice, total, discount, overage };
  });
};

export const itemsOf = (db: Database, cart: CartRecord): CartItemRecord[] =>
  db.cartItems.where(({ cartId }) => cartId === cart.id);

const sum = <Row>(rows: Row[], amountOf: (row: Row) => number) =>
  rows.reduce((total, row) => total + amountOf(row), 0);

/** All amounts of a cart. The payment page, the order and its invoice take them from here too. */
export const priceCart = ({ db, now }: Pick<Shop, "db" | "now">, cart: CartRecord) => {
  const lines = priceLines(db, itemsOf(db, cart));
  // Only funds that cover at least one line stay. Their mayPay has one entry per line, in the
  // order of the lines, to match the amounts given to shareFunds.
  const candidates = fundsOf(db, db.users.get(cart.userId) ?? null, now())
    .map((granted) => ({
      granted,
      left: amountLeft(granted),
      isEnabled: !cart.unusedFundIds.includes(granted.allowance.id),
      mayPay: lines.map(({ item }) => covers(db, granted.allowance, item.variant.product.offer)),
    }))
    .filter(({ mayPay }) => mayPay.includes(true));
  // Funds pay from what the allowances left. Turning subventions off for the cart disables them
  // all for the sharing, while the isEnabled in the result still tells the person's choice for
  // each fund.
  const shares = shareFunds(
    lines.map(({ total, discount }) => total - discount),
    candidates.map((fund) => ({ ...fund, isEnabled: fund.isEnabled && cart.useSubventions })),
  );
  // Shares are matched to candidates by index, so neither list may be filtered or sorted in
  // between.
  const funds = candidates.flatMap(({ granted, isEnabled, left }, index): PricedFund[] => {
    const share = shares[index];
    return share ? [{ granted, isEnabled, left, ...share }] : [];
  });

  const prices = sum(lines, ({ total }) => total);
  const discounts = sum(lines, ({ discount }) => discount);
  const fundsAmount = sum(funds, ({ selected }) => selected);
  // Product discounts are already in the prices and must not be taken off again. Prices of 9000,
  // discounts of 1000 and funds of 5000 leave 3000; with the fee the person pays 3020. If the
  // funds cover everything, the rest is 0 and no fee is added.
  const rest = prices - discounts - fundsAmount;
  const fees = rest > 0 ? cardFee : 0;
  // The fee includes its tax: 20 / 1.2 is 16.67, rounded to 17.
  const feesBeforeTaxes = Math.round(fees / (1 + feeTaxes));
  return {
    lines,
    funds,
    amounts: {
      currency: "EUR",
      // Gift cards and tickets are sold without taxes of their own.
      pricesAmountBeforeTaxes: prices,
      pricesAmountAfterTaxes: prices,
      feesAmountBeforeTaxes: feesBeforeTaxes,
      feesAmountAfterTaxes: fees,
      discountsAmount: sum(lines, ({ item }) => item.discountAmount * item.quantity),
      discountSubventionsAmount: discounts,
      discountSubventionsTotalQuantity: sum(lines, ({ item, discount }) =>
        discount > 0 ? item.quantity : 0,
      ),
      fundsAmount,
      totalAmountBeforeTaxes: rest + feesBeforeTaxes,
      totalAmountAfterTaxes: rest + fees,
    },
  };
};

/**
 * Follows what priceCart returns, so a change there also changes the bill stored on orders.
 */
export type PricedCart = ReturnType<typeof priceCart>;
