/*
 * Builds new collections for carts, orders, payments, sales and company balances on each call, so
 * two databases never share one. moveStock inserts a sales row when its key is first used, and
 * stockLeft counts a missing row as zero.
 */
import { Collection } from "../collection";
import type {
  CartItemRecord,
  CartRecord,
  CompanyBalanceRecord,
  OrderItemRecord,
  OrderRecord,
  PaymentRecord,
  ProductArticleRecord,
  SalesRecord,
} from "./records";

export const createShoppingTables = () => ({
  carts: new Collection<CartRecord>(),
  cartItems: new Collection<CartItemRecord>(),
  orders: new Collection<OrderRecord>(),
  orderItems: new Collection<OrderItemRecord>(),
  productArticles: new Collection<ProductArticleRecord>(),
  payments: new Collection<PaymentRecord>(),
  sales: new Collection<SalesRecord>(),
  /** By the company's id. */
  companyBalances: new Collection<CompanyBalanceRecord>(),
});
