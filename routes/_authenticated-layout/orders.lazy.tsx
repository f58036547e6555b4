/*
 * Shows the orders page in its normal mode. The suspended layout mounts the same page with
 * isSuspended true.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { OrdersPage } from "../../features/shopping/orders-page/OrdersPage";

export const Route = createLazyFileRoute("/_authenticated-layout/orders")({
  component: () => <OrdersPage isSuspended={false} />,
});
