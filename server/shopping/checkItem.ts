/*
 * Decides whether a cart line may be sold, and whether its allowance may pay for it, counting in
 * the other lines of the same cart. The stock test comes first, then the tests of the allowance,
 * and the first failure is thrown as an error with a code of its own. Completeness of the ticket
 * holders is a separate check. The budget test that refuses a line here also serves as a filter,
 * which gives checkout the lines in trouble instead of throwing.
 */
import { budgetLeft } from "../../core/pricing/allowanceUsage";
import { budgetConsumedOf, budgetTotalOf } from "../allowances/grants";
import { covers } from "../allowances/scope";
import { hasEnded, stateOf } from "../allowances/state";
import { usageOf } from "../allowances/usage";
import type { Database } from "../database";
import { ApiError, validationError } from "../errors";
import { discountOf, priceLines } from "./priceCart";
import type { CartItemRecord } from "./records";
import type { Shop } from "./shop";
import { stockLeft } from "./stock";

type Shelf = Pick<Shop, "db" | "now">;

const checkStock = (shelf: Shelf, item: CartItemRecord, others: CartItemRecord[]) => {
  const { variant, metadata, quantity } = item;
  // Variants are compared as objects, not by id, so both lines must hold the same record. Two
  // lines without a date match each other too and share one stock.
  const inCart = others
    .filter((other) => other.variant === variant && other.metadata.date === metadata.date)
    .reduce((sum, other) => sum + other.quantity, 0);
  // With 3 left and 2 in another line, asking for 1 passes (3 > 3 is false) and asking for 2 is
  // refused (4 > 3).
  if (inCart + quantity > stockLeft(shelf, variant, metadata.date))
    throw new ApiError("cart-item/exceed-inventory-quantity", "Not enough articles in stock");
};

/** What the lines take off an allowance that has one budget for all its grantees. */
const exceedsTotalBudget = (db: Database, items: CartItemRecord[], subventionId: string) => {
  const allowance = db.subventions.get(subventionId);
  if (allowance?.__typename !== "SubventionFixedPrice") return false;
  const wanted = priceLines(db, items)
    .filter(({ item }) => item.discountSubventionId === subventionId)
    .reduce((sum, { discount }) => sum + discount, 0);
  const total = budgetTotalOf(db, allowance);
  // A null total means no limit, while 0 is a real limit that any discount exceeds. With 9000
  // consumed, 1500 wanted and a total of 10000, 10500 > 10000 gives true.
  return total !== null && budgetConsumedOf(db, allowance) + wanted > total;
};

/** The lines that an allowance can no longer pay, because colleagues have used its budget. */
export const exceedingItems = (db: Database, items: CartItemRecord[]): CartItemRecord[] =>
  items.filter(({ discountSubventionId: id }) => id !== null && exceedsTotalBudget(db, items, id));

/**
 * The order of the tests decides which code the buyer sees when several would fail. The line
 * itself must not be among the others, or it would count twice.
 */
const checkDiscount = ({ db, now }: Shelf, item: CartItemRecord, others: CartItemRecord[]) => {
  const id = item.discountSubventionId;
  if (id === null) return;
  const granted = discountOf(db, item);
  if (
    !granted?.allowance.spendingModes.includes("APP") ||
    !covers(db, granted.allowance, item.variant.product.offer)
  )
    throw new ApiError("subvention/not-found", "No such allowance for this offer");
  const { allowance } = granted;
  if (stateOf(allowance, now()) !== "PUBLISHED" || hasEnded(allowance, now()))
    throw new ApiError("cart/subvention-expired", "The allowance has ended");

  // The amount leaves this line out, but the quantity starts from it. Other lines of 2 and 1 with
  // this one of 3 give a quantity of 6, while the amount holds just the discounts of the first
  // two.
  const same = priceLines(db, others).filter((line) => line.item.discountSubventionId === id);
  const usage = usageOf(granted, {
    amount: same.reduce((sum, { discount }) => sum + discount, 0),
    quantity: same.reduce((sum, line) => sum + line.item.quantity, item.quantity),
  });
  if (
    "quantityTotal" in usage &&
    usage.quantityTotal &&
    Number(usage.quantityConsumed) > usage.quantityTotal
  )
    throw new ApiError("cart-item/exceed-subvention-quantity", "No such quantity is left");
  // One cent left is enough here, because this line's own discount has not been counted.
  if (budgetLeft(usage) <= 0)
    throw new ApiError("cart-item/exceed-subvention-percentage-budget", "No budget is left");
  if (allowance.__typename === "SubventionFixedPrice") {
    if (allowance.maxInitialOfferPrice && item.amount > allowance.maxInitialOfferPrice)
      throw new ApiError("cart-item/exceed-max-initial-price", "The article is too dear");
    // The allowance must beat the article's own reduced price. At 2000 less 300, an allowance
    // price of 1700 is refused and 1699 passes.
    if (allowance.priceValue >= item.amount - item.discountAmount)
      throw new ApiError("cart-item/uninteresting-subvention-discount", "It costs less without");
  }
  if (exceedsTotalBudget(db, [...others, item], id))
    throw new ApiError("cart-item/exceed-subvention-total-budget", "The budget has been used up");
};

/** Ticket holders are complete, or none are given. */
export const checkHolders = ({ variant, metadata, quantity }: CartItemRecord): void => {
  const needs = variant.product.metadata;
  const wanted = [
    needs.beneficiaryFirstNameRequired && "firstName",
    needs.beneficiaryLastNameRequired && "lastName",
    needs.beneficiaryBirthdateRequired && "birthdate",
  ].filter((field) => field !== false) as ("birthdate" | "firstName" | "lastName")[];
  // When the product requires no field, holders that were given anyway are not looked at.
  if (wanted.length === 0) return;
  const holders = metadata.beneficiaries ?? [];
  if (
    holders.length !== quantity ||
    !holders.every((holder) => wanted.every((field) => holder[field]?.trim()))
  )
    throw validationError({ beneficiaries: "isComplete" });
};

/** Refuses what cannot be sold, or not with its allowance, beside the other lines of the cart. */
export const checkItem = (shelf: Shelf, item: CartItemRecord, others: CartItemRecord[]): void => {
  checkStock(shelf, item, others);
  checkDiscount(shelf, item, others);
};
