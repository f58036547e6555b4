/*
 * Finds a person's cart, inserting one on the first read if there is none, and counts what it
 * holds.
 */
import type { Database } from "../database";
import type { UserRecord } from "../people/records";
import type { Resolvers } from "../resolvers";
import type { CartRecord } from "./tables";

/** A person always has a cart: the application never creates one. */
const activeCartOf = (db: Database, userId: string): CartRecord =>
  db.carts.find((cart) => cart.userId === userId) ??
  db.carts.insert({ id: `cart-${userId}`, __typename: "Cart", userId });

export const shoppingResolvers: Resolvers = {
  User: {
    activeCart: ({ id }: UserRecord, _args, { db }) => activeCartOf(db, id),
  },

  Cart: {
    // Adds up quantities, not rows: lines of 2 and 3 give 5, and an empty cart gives 0.
    cartItemsQuantity: ({ id }: CartRecord, _args, { db }) =>
      db.cartItems
        .where(({ cartId }) => cartId === id)
        .reduce((total, { quantity }) => total + quantity, 0),
  },
};
