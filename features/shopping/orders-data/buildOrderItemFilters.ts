import { endOfDay, formatIsoDate } from "../../../core/dates/dates";
import {
  OrderStatus,
  type OrderItemPaginationArgsFilter,
} from "../../../core/graphql/types.generated";
import type { OrdersSearch, OrdersStatusFilter } from "./ordersSearchSchema";

type Conditions = Pick<OrderItemPaginationArgsFilter, "articles" | "status">;

// Days and not moments, so that the filter stays the same while its list grows.
const conditions = (status: OrdersStatusFilter | undefined, now: Date): Conditions => {
  const today = new Date(`${formatIsoDate(now)}T00:00:00.000Z`);
  switch (status) {
    case "archivedAt":
      // What was archived today counts too.
      return { articles: { archivedAt: { lte: endOfDay(now) } } };
    case "expiredAt":
      return { articles: { expiresAt: { lt: today } } };
    case "available":
      return {
        articles: {
          archivedAt: { is: null },
          OR: [{ expiresAt: { is: null } }, { expiresAt: { gt: today } }],
        },
        status: {
          in: [
            OrderStatus.DeliveredPartial,
            OrderStatus.DeliveredFull,
            OrderStatus.RefundedPartial,
          ],
        },
      };
    default:
      return {};
  }
};

/** The API's filter for what the address of an orders page searches for. */
export const buildOrderItemFilters = (
  { product, status, search }: OrdersSearch,
  now = new Date(),
): OrderItemPaginationArgsFilter => ({
  ...(search && { search }),
  productOrders: { product: { type: product?.length ? { in: product } : {} } },
  ...conditions(status, now),
});
