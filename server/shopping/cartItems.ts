/*
 * Adds, changes and removes the lines of a cart. Each operation first opens the cart; adding and
 * changing then build the complete line as it would be, run the checks on it and write last, so a
 * refusal leaves the stored lines as they were. The price of one article is settled when it is
 * added and kept in the line; it is worked out again only when the date of a dynamically priced
 * article changes. Errors are thrown, either as a validation error that names the field or as an
 * ApiError with a code.
 */
import { randomUUID } from "node:crypto";
import { isDeepStrictEqual } from "node:util";
import { applyProductDiscount } from "../../core/pricing/productDiscount";
import { maxQuantityPerAdd } from "../../core/pricing/quantityLimits";
import { priceOn } from "../catalog/dynamicPrice";
import type { ProductVariantRecord } from "../catalog/records";
import { shownOffer } from "../catalog/visibility";
import type { Context } from "../context";
import type { Database } from "../database";
import { ApiError, validationError } from "../errors";
import { parisDay } from "../parisDay";
import { openCart } from "./carts";
import { checkHolders, checkItem } from "./checkItem";
import { itemsOf } from "./priceCart";
import type { CartItemRecord, CartRecord, ItemMetadata } from "./records";

interface ItemInput {
  quantity?: number | null;
  customAmount?: number | null;
  metadata?: ItemMetadata | null;
}

type Prices = Pick<CartItemRecord, "amount" | "discountAmount">;

/** The price of one article, as the offer shows it to the buyer. */
const priceNow = (
  variant: ProductVariantRecord,
  { customAmount, metadata }: ItemInput,
  now: Date,
): Prices => {
  // The price depends on the day, so a missing date and a day without a price are refused alike.
  if (variant.__typename === "ProductVariantPriceDynamic") {
    const price = metadata?.date ? priceOn(variant, new Date(metadata.date), now) : null;
    if (!price) throw validationError({ date: "isAvailable" });
    return price;
  }
  if (variant.__typename === "ProductVariantPriceRange") {
    // Both ends count as in range: between 10 and 50, the amounts 10 and 50 pass, while 51 or no
    // amount at all is refused.
    const isInRange =
      customAmount != null && customAmount >= variant.priceMin && customAmount <= variant.priceMax;
    if (!isInRange) throw validationError({ customAmount: "isInRange" });
  }
  // The discount is stored as what comes off one article: an amount of 50 that the product's
  // discount lowers to 45 gives 5.
  const amount = "priceValue" in variant ? variant.priceValue : (customAmount ?? 0);
  return {
    amount,
    discountAmount: amount - applyProductDiscount(amount, variant.product.discount),
  };
};

const checkDate = ({ variant, metadata }: CartItemRecord, now: Date) => {
  const { dateRequired, timeRequired } = variant.product.metadata;
  // The day is compared with today in Paris, whatever the server's time zone, and today itself
  // still passes.
  if (dateRequired && (!metadata.date || metadata.date < parisDay(now)))
    throw validationError({ date: "isFuture" });
  // Hours and minutes need two digits, from 00:00 to 23:59, so 9:30 is refused. A missing time is
  // tested as an empty text and fails too.
  if (timeRequired && !/^([01]\d|2[0-3]):[0-5]\d$/.test(metadata.time ?? ""))
    throw validationError({ time: "isTime" });
};

const checkQuantity = (quantity: number) => {
  if (quantity < 1 || quantity > maxQuantityPerAdd)
    throw validationError({ quantity: "isInRange" });
};

export const hasExpired = (
  context: Pick<Context, "company" | "db" | "now">,
  { variant, metadata }: CartItemRecord,
): boolean => {
  const { offer, expiresAt } = variant.product;
  const today = parisDay(context.now());
  // One reason is enough. A product is still good on the day it expires, and one with null for
  // that day does not expire; a line's own date likewise counts through its day.
  return (
    !shownOffer(context, offer.id) ||
    (expiresAt !== null && parisDay(expiresAt) < today) ||
    (metadata.date != null && metadata.date < today)
  );
};

interface CreateArgs {
  cartId: string;
  productVariantId: string;
  input: ItemInput & { quantity: number };
  discountSubventionId?: string | null;
}

/** What tells two lines apart; the holders of dated tickets are as many as the articles. */
const choicesOf = (item: CartItemRecord) => ({
  variantId: item.variant.id,
  amount: item.amount,
  discountAmount: item.discountAmount,
  discountSubventionId: item.discountSubventionId,
  date: item.metadata.date,
  time: item.metadata.time,
});

/** The same article once more raises the quantity of its line. */
const addToLine = (db: Database, line: CartItemRecord, item: CartItemRecord): CartItemRecord => {
  // checkQuantity has seen only the new articles, so the sum needs its own limit: with a limit of
  // 10, a line of 3 takes 7 more but not 8.
  const quantity = line.quantity + item.quantity;
  if (quantity > maxQuantityPerAdd)
    throw new ApiError("cart-item/exceed-inventory-quantity", "Too many of one article");
  const { beneficiaries } = item.metadata;
  // New holders go behind those of the line, so their number grows along with the quantity. The
  // rest of the metadata is already the same in whatever choicesOf compares.
  const metadata = beneficiaries
    ? {
        ...line.metadata,
        beneficiaries: [...(line.metadata.beneficiaries ?? []), ...beneficiaries],
      }
    : line.metadata;
  return db.cartItems.update(line.id, { quantity, metadata });
};

/**
 * Dropping null entries matters twice: in a change, null leaves the stored value alone, and in a
 * new line an absent date is undefined on both sides when choicesOf is compared.
 */
const given = (metadata: ItemMetadata | null | undefined): ItemMetadata =>
  Object.fromEntries(Object.entries(metadata ?? {}).filter(([, value]) => value != null));

export const createItem = (context: Context, args: CreateArgs) => {
  const { productVariantId, input, discountSubventionId } = args;
  const { db, now } = context;
  const cart = openCart(context, args.cartId);
  const variant = db.productVariants.get(productVariantId);
  // An unknown article and one whose offer this buyer is not shown get the same answer.
  if (!variant || !shownOffer(context, variant.product.offer.id))
    throw new ApiError("offer/not-found", "The offer is over");
  checkQuantity(input.quantity);

  const { amount, discountAmount } = priceNow(variant, input, now());
  const item: CartItemRecord = {
    __typename: "CartItem",
    id: randomUUID(),
    companyId: null,
    userId: cart.userId,
    cartId: cart.id,
    variant,
    quantity: input.quantity,
    createdAt: now().toISOString(),
    amount,
    discountAmount,
    metadata: given(input.metadata),
    discountSubventionId: discountSubventionId ?? null,
  };
  // checkDate covers articles that require a date; hasExpired then also refuses a past date given
  // for an article that requires none.
  checkDate(item, now());
  if (hasExpired(context, item)) throw new ApiError("offer/not-found", "The offer is over");
  checkHolders(item);
  const lines = itemsOf(db, cart);
  checkItem(context, item, lines);
  // Compared by value, without the quantity and the holders. The same article at another amount,
  // date or allowance therefore becomes a line of its own.
  const same = lines.find((line) => isDeepStrictEqual(choicesOf(line), choicesOf(item)));
  return { cart, cartItem: same ? addToLine(db, same, item) : db.cartItems.insert(item) };
};

const itemIn = (context: Context, cart: CartRecord, id: string): CartItemRecord => {
  const item = context.db.cartItems.get(id);
  // A missing item gives undefined here, which differs from the cart's id, so an unknown line and
  // a line of another cart end in the same error.
  if (item?.cartId !== cart.id)
    throw new ApiError("cart/cart-product-not-found", "Not in this cart");
  return item;
};

interface ItemArgs {
  cartId: string;
  cartItemId: string;
}

export const updateItem = (context: Context, args: ItemArgs & { input: ItemInput }) => {
  const cart = openCart(context, args.cartId);
  const item = itemIn(context, cart, args.cartItemId);
  // A change names the date or the holders: the others stay.
  const metadata = { ...item.metadata, ...given(args.input.metadata) };
  // A copy, so the stored line stays untouched until the update at the end. Without a quantity in
  // the input the old one stays.
  const changed = { ...item, metadata, quantity: args.input.quantity ?? item.quantity };
  checkQuantity(changed.quantity);

  // An unchanged date is not checked again, so a change of quantity does not fail here because the
  // day has passed meanwhile.
  const isMoved = metadata.date !== item.metadata.date;
  if (isMoved) {
    checkDate(changed, context.now());
    if (item.variant.__typename === "ProductVariantPriceDynamic") {
      // Only this kind of price depends on the day; the others keep what was agreed. The new price
      // is set before checkItem runs, which thus judges the line as it will be stored.
      const { amount, discountAmount } = priceNow(item.variant, { metadata }, context.now());
      Object.assign(changed, { amount, discountAmount });
    }
  }
  checkHolders(changed);
  // Fewer articles are always welcome, also when the stock or the allowance has run low.
  if (isMoved || changed.quantity > item.quantity)
    checkItem(
      context,
      changed,
      itemsOf(context.db, cart).filter((other) => other !== item),
    );
  return { cart, cartItem: context.db.cartItems.update(item.id, changed) };
};

export const deleteItem = (context: Context, { cartId, cartItemId }: ItemArgs) => {
  const cart = openCart(context, cartId);
  const cartItem = itemIn(context, cart, cartItemId);
  context.db.cartItems.remove(cartItem.id);
  // The line is returned as it was read before its removal.
  return { cart, cartItem };
};
