/*
 * Turns an open cart into an order, or into a payment that has to be answered first. The cart is
 * priced once, and that one result passes through the checks of articles, allowances and person,
 * in that order, until one throws. If funds cover everything, the order is placed at once;
 * otherwise a payment is stored with the amount and a fingerprint of what was agreed. Opening a
 * payment takes nothing from the stock or the budgets.
 */
import { createHash, randomBytes } from "node:crypto";
import { balanceOf } from "../allowances/funding";
import { hasEnded } from "../allowances/state";
import type { Context } from "../context";
import { ApiError } from "../errors";
import { isAppAddress } from "../settings";
import { openCart } from "./carts";
import { hasExpired } from "./cartItems";
import { exceedingItems } from "./checkItem";
import { placeOrder, sharesOf } from "./orders";
import { itemsOf, priceCart, type PricedCart } from "./priceCart";
import type { CartRecord } from "./records";
import { minimumPayment } from "./shareFunds";
import type { Shop } from "./shop";
import { stockLeft } from "./stock";

const day = 24 * 60 * 60 * 1000;
/** In cents: what a person can pay by card in 24 hours. */
const paymentLimit = 100_000;

const checkArticles = (shop: Shop, { lines }: PricedCart, cart: CartRecord) => {
  const company = shop.db.companies.get(shop.db.users.get(cart.userId)?.companyId) ?? null;
  if (lines.length === 0)
    throw new ApiError("cart/cart-product-not-found", "There is nothing in the cart");
  for (const { item } of lines) {
    if (hasExpired({ ...shop, company }, item))
      throw new ApiError("offer/not-found", "An offer in the cart is over");
    // Added up over the lines with the same variant and date, this one included. Two lines of 2
    // each fit a stock of 3 when taken alone, but together they want 4.
    const wanted = lines
      .filter(
        ({ item: other }) =>
          other.variant === item.variant && other.metadata.date === item.metadata.date,
      )
      .reduce((sum, { item: other }) => sum + other.quantity, 0);
    if (wanted > stockLeft(shop, item.variant, item.metadata.date))
      throw new ApiError("order/product-variant-exceed-stock", "An article has been sold out");
  }
};

const checkAllowances = (shop: Shop, priced: PricedCart, cart: CartRecord) => {
  const { db, now } = shop;
  // Gathers the allowances behind the lines' discounts and those of the enabled funds. A line
  // without an allowance leaves an empty entry, which the test below skips.
  const used = [
    ...priced.lines.map(({ item }) => db.subventions.get(item.discountSubventionId)),
    ...priced.funds
      .filter(({ isEnabled }) => isEnabled && cart.useSubventions)
      .map(({ granted }) => granted.allowance),
  ];
  if (used.some((allowance) => allowance && hasEnded(allowance, now())))
    throw new ApiError("cart/subvention-expired", "An allowance has ended");
  if (exceedingItems(db, itemsOf(db, cart)).length > 0)
    throw new ApiError("cart/subvention-total-budget-exceeded", "An allowance has been used up");

  // Some allowances come from the company above the person's own.
  const due = new Map<string, number>();
  // Shares are added up per paying company before the comparison: two of 3000 each fit a balance
  // of 5000, but not together.
  for (const { subventionId, amount } of sharesOf(priced)) {
    const payer = db.subventions.get(subventionId)?.companyId ?? "";
    due.set(payer, (due.get(payer) ?? 0) + amount);
  }
  // A negative balance counts as 0, so a share of 0 still passes for a company in debt, while one
  // cent does not.
  if ([...due].some(([payer, amount]) => amount > Math.max(balanceOf(db, payer), 0)))
    throw new ApiError("company/wallet-not-provisionned", "The company's account is too low");
};

const checkPerson = ({ db, now }: Shop, { amounts }: PricedCart, cart: CartRecord) => {
  const person = db.users.get(cart.userId);
  if (!person?.billingAddress)
    throw new ApiError("cart/billing-address-required", "A billing address is needed");
  // Spreading false adds no key, so the object names just the details that are missing and its
  // number of keys tells whether to refuse.
  const missing = {
    ...(!person.birthdate && { Birthday: "required" }),
    ...(!person.nationality && { Nationality: "required" }),
  };
  // The provider opens no wallet for a fund without them.
  if (amounts.fundsAmount > 0 && Object.keys(missing).length > 0)
    throw new ApiError("mangopay/param-error", "The payment provider lacks details", {
      errors: missing,
    });

  const due = amounts.totalAmountAfterTaxes;
  // The fee does not count towards the minimum: 60 cents due with a fee of 15 leave 45 and are
  // refused. Nothing due is fine, as no card is needed.
  if (due > 0 && due - amounts.feesAmountAfterTaxes < minimumPayment)
    throw new ApiError("stripe/amount-too-small", "Card payments start at 50 cents");
  // A sliding window of 24 hours, not a calendar day.
  const since = now().getTime() - day;
  const paid = db.orders
    .where(
      ({ userId, createdAt, status }) =>
        userId === cart.userId && Date.parse(createdAt) > since && status !== "CANCELED",
    )
    .reduce((sum, { bill }) => sum + bill.amounts.totalAmountAfterTaxes, 0);
  // Earlier orders count with what was due after funds, and cancelled ones don't. After 70000,
  // another 30000 passes and 30001 is refused.
  if (paid + due > paymentLimit)
    throw new ApiError("payment-limit/ceiling-reached", "Too much in 24 hours", {
      limit: paymentLimit,
    });
};

/** The cart's amounts, once nothing stands in the way of ordering it. */
export const checkCart = (shop: Shop, cart: CartRecord): PricedCart => {
  // The order of the checks decides which error is shown: an empty cart is reported before a
  // missing address.
  const priced = priceCart(shop, cart);
  checkArticles(shop, priced, cart);
  checkAllowances(shop, priced, cart);
  checkPerson(shop, priced, cart);
  return priced;
};

/** Stands for all that a person agrees to when ordering: articles, amounts, and what pays them. */
export const fingerprintOf = ({ amounts, lines, funds }: PricedCart): string => {
  // The text depends on order, so the same lines in another order give another fingerprint. Funds
  // that pay nothing are left out and cannot change it.
  const agreed = [
    amounts,
    lines.map(({ item, discount }) => [
      item.id,
      item.quantity,
      item.amount,
      item.discountAmount,
      item.metadata,
      discount,
    ]),
    funds
      .filter(({ selected }) => selected > 0)
      .map((fund) => [fund.granted.allowance.id, fund.selected]),
  ];
  return createHash("sha256").update(JSON.stringify(agreed)).digest("base64url");
};

/** Only this application is returned to, also in the phone app or on another port than its backend. */
const originOf = (returnTo: string | null | undefined, origin: string): string => {
  // URL.parse gives null for text that is no address, where the constructor would throw; the
  // backend's own origin is then used.
  const wanted = URL.parse(returnTo ?? "");
  // Put together by hand, because origin is the text "null" for an app's own scheme.
  if (wanted && isAppAddress(wanted)) return `${wanted.protocol}//${wanted.host}`;
  return wanted?.hostname === new URL(origin).hostname && /^https?:$/.test(wanted.protocol)
    ? wanted.origin
    : origin;
};

interface CheckoutArgs {
  cartId: string;
  returnTo?: string | null;
}

export const checkOut = (context: Context, { cartId, returnTo }: CheckoutArgs): { url: string } => {
  const cart = openCart(context, cartId);
  const priced = checkCart(context, cart);
  // Nothing is awaited between the checks and the order, so no other request can change the cart
  // or the stock in between.
  if (priced.amounts.totalAmountAfterTaxes === 0) {
    placeOrder(context, cart);
    return { url: "" };
  }
  // Keeps the amount and the fingerprint as they are now, so that a later answer can be compared
  // with the cart as it is then.
  const payment = context.db.payments.insert({
    __typename: "Payment",
    // Whoever knows the address may pay, so it cannot be guessed.
    id: randomBytes(24).toString("base64url"),
    cartId: cart.id,
    amount: priced.amounts.totalAmountAfterTaxes,
    agreed: fingerprintOf(priced),
    language: context.language,
    origin: originOf(returnTo, context.origin),
  });
  return { url: `${context.origin}/api/payment/${payment.id}` };
};
