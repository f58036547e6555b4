/*
 * Connects the cart's GraphQL types and mutations to the functions that do the work. Totals,
 * discounts and funds are not read from the records but come from priceCart, which each field that
 * needs them calls for itself, so they follow the cart as it is at that moment. The mutations hand
 * their arguments on or write the cart's fund switches, and the cart they return is then resolved
 * through the same fields as in a query.
 */
import type { Context } from "../context";
import type { UserRecord } from "../people/records";
import { listOf, type ListArgs } from "../query/list";
import type { Resolver, Resolvers } from "../resolvers";
import { activeCartOf, openCart } from "./carts";
import { createItem, deleteItem, hasExpired, updateItem } from "./cartItems";
import { exceedingItems } from "./checkItem";
import { checkOut } from "./checkout";
import { itemsOf, priceCart } from "./priceCart";
import type { CartItemRecord, CartRecord } from "./records";
import { stockLeft, toInventoryQuantity } from "./stock";
import type { ProductVariantRecord } from "../catalog/records";

/**
 * The whole cart is priced to get one line, because lines that share an allowance's budget
 * influence each other. The result is undefined if the cart is gone or no longer has the item.
 */
const lineOf = (context: Context, item: CartItemRecord) => {
  const cart = context.db.carts.get(item.cartId);
  return cart && priceCart(context, cart).lines.find((line) => line.item.id === item.id);
};

const lineAmounts: Resolver<CartItemRecord> = (item, _args, context) => {
  const line = lineOf(context, item);
  // An item that is no longer in its cart has no price there, so its amounts are null.
  if (!line) return null;
  // The average is rounded down: a discount of 10 on 3 articles shows 3 for each, while the total
  // field keeps the exact 10. Prices before and after taxes are the same figure here.
  const { unitPrice, total, discount, overage } = line;
  return {
    currency: "EUR",
    amount: item.amount,
    discountAmount: item.discountAmount,
    unitPriceBeforeTaxes: unitPrice,
    unitPriceAfterTaxes: unitPrice,
    totalPriceBeforeTaxes: total,
    totalPriceAfterTaxes: total,
    // Articles that share a budget differ: each shows the average, never more than it saves.
    discountSubventionAmount: Math.floor(discount / item.quantity),
    totalDiscountSubventionAmount: discount,
    subventionDiscountBudgetOverage: overage,
  };
};

/**
 * The flag is fixed when the table below is built, which makes one function serve both mutations.
 * The cart goes through openCart before anything is written.
 */
const switchFunds =
  (useSubventions: boolean): Resolver<unknown, { cartId: string }> =>
  (_source, { cartId }, context) => ({
    cart: context.db.carts.update(openCart(context, cartId).id, { useSubventions }),
  });

interface FundArgs {
  cartId: string;
  input: { subventionId: string };
}

const switchFund =
  (isUsed: boolean): Resolver<unknown, FundArgs> =>
  (_source, { cartId, input: { subventionId } }, context) => {
    const cart = openCart(context, cartId);
    // The cart stores the funds that are switched off. Taking the id out first keeps it from being
    // listed twice: with a and b stored, disabling a gives b, a, and enabling a gives b.
    const others = cart.unusedFundIds.filter((id) => id !== subventionId);
    const unusedFundIds = isUsed ? others : [...others, subventionId];
    return { cart: context.db.carts.update(cart.id, { unusedFundIds }) };
  };

/**
 * Shared by the three kinds of variant, so that each shows what stockLeft finds when asked and not
 * a number kept in its record.
 */
const variantFields: Record<string, Resolver> = {
  inventoryQuantity: (variant: ProductVariantRecord, _args, context) =>
    toInventoryQuantity(stockLeft(context, variant)),
};

export const cartResolvers: Resolvers = {
  User: {
    activeCart: ({ id }: UserRecord, _args, context) => activeCartOf(context, id),
  },

  Cart: {
    // Counts articles, not lines: lines of 3 and 2 give 5, and an empty cart gives 0.
    cartItemsQuantity: (cart: CartRecord, _args, { db }) =>
      itemsOf(db, cart).reduce((total, { quantity }) => total + quantity, 0),
    amounts: (cart: CartRecord, _args, context) => priceCart(context, cart).amounts,
    // The newest first, also among those of one moment.
    cartItemPagination: (cart: CartRecord, args: ListArgs, { db }) =>
      listOf(itemsOf(db, cart).toReversed(), args),
    // The funds come all at once, without paging, so the total count equals the number of edges
    // and a cursor is just the position in this list.
    subventionsPagination: (cart: CartRecord, _args, context) => {
      const { funds } = priceCart(context, cart);
      return {
        totalCount: funds.length,
        edges: funds.map(({ granted, isEnabled, isAdjusted, eligible, selected, left }, index) => ({
          cursor: String(index),
          node: granted.allowance,
          isEnabled,
          isAdjustedForMinimumPayment: isAdjusted,
          maxCartEligibleAmount: eligible,
          remainingSubventionAmount: left,
          selectedAmount: selected,
        })),
      };
    },
    cartItemsExceedingSubventionTotalBudget: (cart: CartRecord, _args, { db }) =>
      exceedingItems(db, itemsOf(db, cart)),
  },

  CartItem: {
    amounts: lineAmounts,
    // Judged at each read, so a line that was valid when added can show as expired later without
    // any change to it.
    hasExpired: (item: CartItemRecord, _args, context) => hasExpired(context, item),
    productVariant: ({ variant }: CartItemRecord) => variant,
    offer: ({ variant }: CartItemRecord) => variant.product.offer,
    discountSubvention: ({ discountSubventionId }: CartItemRecord, _args, { db }) =>
      db.subventions.get(discountSubventionId) ?? null,
  },

  CartItemMetadata: {
    // Values that were not given are missing from the stored metadata, as createItem drops them;
    // these fields turn the absence into null.
    date: ({ date }: { date?: string }) => date ?? null,
    time: ({ time }: { time?: string }) => time ?? null,
    beneficiaries: ({ beneficiaries }: { beneficiaries?: object[] }) => beneficiaries ?? null,
  },
  CartItemBeneficiary: {
    firstName: ({ firstName }: { firstName?: string }) => firstName ?? null,
    lastName: ({ lastName }: { lastName?: string }) => lastName ?? null,
    birthdate: ({ birthdate }: { birthdate?: string }) => birthdate ?? null,
  },

  ProductVariantPriceFixed: variantFields,
  ProductVariantPriceRange: variantFields,
  ProductVariantPriceDynamic: variantFields,

  Mutation: {
    // The type of the arguments is taken from the function itself, so a change to its signature
    // shows up here at compile time.
    cartItemCreate: (_source, args: Parameters<typeof createItem>[1], context) =>
      createItem(context, args),
    cartItemUpdate: (_source, args: Parameters<typeof updateItem>[1], context) =>
      updateItem(context, args),
    cartItemDelete: (_source, args: Parameters<typeof deleteItem>[1], context) =>
      deleteItem(context, args),
    cartSubventionsEnable: switchFunds(true),
    cartSubventionsDisable: switchFunds(false),
    cartSubventionEnable: switchFund(true),
    cartSubventionDisable: switchFund(false),
    cartCheckout: (_source, args: Parameters<typeof checkOut>[1], context) =>
      checkOut(context, args),
  },
};
