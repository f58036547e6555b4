import { Collection, type Entity } from "../collection";

export interface CartRecord extends Entity {
  __typename: "Cart";
  userId: string;
}

export interface CartItemRecord extends Entity {
  __typename: "CartItem";
  cartId: string;
  productVariantId: string;
  quantity: number;
  createdAt: string;
}

export const createShoppingTables = () => ({
  carts: new Collection<CartRecord>(),
  cartItems: new Collection<CartItemRecord>(),
});
