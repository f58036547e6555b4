import type { Used } from "../allowances/usage";
import { stableId } from "../catalog/stableId";
import { ApiError } from "../errors";
import { itemsOf, priceLines } from "./priceCart";
import type { CartRecord } from "./records";
import type { Shop } from "./shop";

type Shelf = Pick<Shop, "db" | "now">;

/** A person always has a cart that is not ordered yet: the application never creates one. */
export const activeCartOf = ({ db, now }: Shelf, userId: string): CartRecord => {
  const carts = db.carts.where((cart) => cart.userId === userId);
  return (
    carts.find(({ id }) => !db.orders.get(id)) ??
    db.carts.insert({
      __typename: "Cart",
      id: stableId(`cart ${userId} ${carts.length}`),
      companyId: null,
      userId,
      createdAt: now().toISOString(),
      useSubventions: true,
      unusedFundIds: [],
    })
  );
};

/** A cart that can still change. */
export const openCart = ({ db }: Pick<Shop, "db">, cartId: string): CartRecord => {
  const cart = db.carts.get(cartId);
  if (!cart) throw new ApiError("cart/no-active-cart", "Unknown cart");
  if (db.orders.get(cart.id)) throw new ApiError("cart/already-paid", "The cart has been ordered");
  return cart;
};

/** What waits in a person's cart to be taken off an allowance. */
export const reservedOf = (shelf: Shelf, userId: string, subventionId: string): Used => {
  const used = { amount: 0, quantity: 0 };
  for (const { item, discount } of priceLines(
    shelf.db,
    itemsOf(shelf.db, activeCartOf(shelf, userId)),
  )) {
    if (item.discountSubventionId !== subventionId) continue;
    used.amount += discount;
    used.quantity += item.quantity;
  }
  return used;
};
