import { useEffect } from "react";
import { isToday } from "../../../core/dates/dates";
import { QueryError } from "../../../ui/feedback/QueryError";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { OrderCart } from "../order-card/OrderCart";
import type { OrderGroup } from "../orders-data/groupOrders";
import { OrderStatusProvider } from "../orders-data/OrderStatusProvider";
import { useOrderItemsQuery } from "./OrderGroupAccordionItem.generated";

const deliveryCheckInterval = 4000;

/** What was ordered. Somebody who has just paid sees the articles come without reloading. */
export const OrderGroupItems = ({ group }: { group: OrderGroup }) => {
  const { data, previousData, error, refetch, startPolling, stopPolling } = useOrderItemsQuery({
    variables: { orderId: group.orderId },
    fetchPolicy: "cache-and-network",
    skipPollAttempt: () => document.hidden,
  });
  const items = (data ?? previousData)?.order?.orderItemPagination.edges.map(({ node }) => node);

  const isAwaited =
    isToday(group.date) && Boolean(items?.some(({ status }) => status === "PROCESSING"));
  useEffect(() => {
    if (!isAwaited) return undefined;
    startPolling(deliveryCheckInterval);
    return stopPolling;
  }, [isAwaited, startPolling, stopPolling]);

  if (!items)
    return error ? (
      <QueryError size="small" onRetry={() => refetch()} />
    ) : (
      <Skeleton className="mt-3 h-38 rounded-xl lg:h-30" />
    );
  return (
    <ul className="flex flex-col gap-3 pt-3">
      {items.map((item) => (
        <li key={item.id}>
          <OrderStatusProvider item={item}>
            <OrderCart item={item} />
          </OrderStatusProvider>
        </li>
      ))}
    </ul>
  );
};
