import { personal } from "../access/owner";
import type { Domain } from "../domain";
import { cartResolvers } from "./cartResolvers";
import { orderResolvers } from "./orderResolvers";
import { seedShopping } from "./seed/seed";

/** Carts, orders and what they deliver. */
export const shopping: Domain = {
  resolvers: [cartResolvers, orderResolvers],
  owners: {
    cartId: personal((db, id) => db.carts.get(id)),
    cartItemId: personal((db, id) => db.cartItems.get(id)),
    orderId: personal((db, id) => db.orders.get(id)),
    orderItemId: personal((db, id) => db.orderItems.get(id)),
    productArticleId: personal((db, id) => db.productArticles.get(id)),
  },
  rules: {
    Cart: { default: "self", fields: {} },
    Order: { default: "self", fields: {} },
    OrderItem: { default: "self", fields: {} },
    ProductArticle: { default: "self", fields: {} },
  },
  seed: seedShopping,
};
