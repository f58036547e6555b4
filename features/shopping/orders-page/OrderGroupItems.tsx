/*
 * Loads the items of one group's order and shows each as a card inside its own status provider.
 * Until there are items, placeholders or an error with a retry take their place. The parent is
 * told once either items or an error are there, and an order of today that is still processing is
 * polled.
 */
import { useEffect, useEffectEvent, useLayoutEffect } from "react";
import { isToday } from "../../../core/dates/dates";
import { QueryError } from "../../../ui/feedback/QueryError";
import { OrderCart } from "../order-card/OrderCart";
import type { OrderGroup } from "../orders-data/groupOrders";
import { OrderStatusProvider } from "../orders-data/OrderStatusProvider";
import { OrderCardsSkeleton } from "./OrderCardsSkeleton";
import { useOrderItemsQuery } from "./OrderGroupAccordionItem.generated";

/**
 * In milliseconds.
 */
const deliveryCheckInterval = 4000;

interface OrderGroupItemsProps {
  group: OrderGroup;
  /** How many placeholders stand in for the cards. */
  skeletonCount: number;
  /** Called before the cards are painted, or the failure is. */
  onSettled: () => void;
}

/** What was ordered. Somebody who has just paid sees the articles come without reloading. */
export const OrderGroupItems = ({ group, skeletonCount, onSettled }: OrderGroupItemsProps) => {
  const { data, previousData, error, refetch, startPolling, stopPolling } = useOrderItemsQuery({
    variables: { orderId: group.orderId },
    fetchPolicy: "cache-and-network",
    // True skips the attempt, so a hidden tab sends no polls.
    skipPollAttempt: () => document.hidden,
  });
  const items = (data ?? previousData)?.order?.orderItemPagination.edges.map(({ node }) => node);

  const isSettled = Boolean(items ?? error);
  // Reads the latest onSettled without being a dependency, so a new function from the parent does
  // not run the effect again.
  const settle = useEffectEvent(onSettled);
  useLayoutEffect(() => {
    if (isSettled) settle();
  }, [isSettled]);

  const isAwaited =
    isToday(group.date) && Boolean(items?.some(({ status }) => status === "PROCESSING"));
  // The cleanup stops the polling when no item is processing any more, and on unmounting.
  useEffect(() => {
    if (!isAwaited) return undefined;
    startPolling(deliveryCheckInterval);
    return stopPolling;
  }, [isAwaited, startPolling, stopPolling]);

  // The error shows only when there are no items; a failed reload leaves the known cards standing.
  if (!items)
    return error ? (
      <QueryError size="small" onRetry={() => refetch()} />
    ) : (
      <OrderCardsSkeleton count={skeletonCount} />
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
