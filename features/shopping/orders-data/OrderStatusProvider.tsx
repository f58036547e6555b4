/*
 * Computes the statuses of one order item and hands them down through a React context, so that
 * every component below the provider reads the same result with useOrderStatus.
 */
import { createContext, useContext, type ReactNode } from "react";
import type { OrderOfferFragment } from "./OrdersData.generated";
import { computeOrderItemStatuses, type OrderItemStatuses } from "./orderStatuses";

const OrderStatusContext = createContext<OrderItemStatuses | undefined>(undefined);

interface OrderStatusProviderProps {
  item: OrderOfferFragment;
  children: ReactNode;
}

/** Works out an item's statuses once for its card and all its actions. */
export const OrderStatusProvider = ({ item, children }: OrderStatusProviderProps) => (
  <OrderStatusContext value={computeOrderItemStatuses(item)}>{children}</OrderStatusContext>
);

export const useOrderStatus = (consumer: string): OrderItemStatuses => {
  const statuses = useContext(OrderStatusContext);
  // The context's default is undefined, so a missing provider fails here with the consumer's name.
  if (!statuses) throw new Error(`${consumer} must be used within an OrderStatusProvider`);
  return statuses;
};
