import { formatIsoDate } from "../../../core/dates/dates";
import type { OrderBasicFragment } from "./OrdersData.generated";

export interface OrderGroup {
  /** "YYYY-MM-DD", where the person is. */
  date: string;
  /** Empty while the order has no invoice. */
  invoiceIdentifier: string;
  orderId: string;
}

/** Orders of one day without invoice are told apart by their own ids. */
export const orderGroupKey = ({ date, invoiceIdentifier, orderId }: OrderGroup) =>
  invoiceIdentifier ? `${date}-${invoiceIdentifier}` : `${date}--${orderId}`;

/** One group per day and invoice, the newest day first. */
export const groupOrders = (
  edges: readonly { node: Pick<OrderBasicFragment, "createdAt" | "id" | "invoice"> }[],
): OrderGroup[] => {
  const groups = new Map<string, OrderGroup>();
  for (const { node } of edges) {
    const group = {
      date: formatIsoDate(node.createdAt),
      invoiceIdentifier: node.invoice?.identifier ?? "",
      orderId: node.id,
    };
    const key = orderGroupKey(group);
    if (!groups.has(key)) groups.set(key, group);
  }
  return [...groups.values()].toSorted((a, b) => b.date.localeCompare(a.date));
};

/** The same groups for as long as the edges are the same. */
export const useGroupedOrders = (edges: Parameters<typeof groupOrders>[0]) => groupOrders(edges);
