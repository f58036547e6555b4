/*
 * Shows the shared orders page in suspended mode, the counterpart of the normal orders route.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { OrdersPage } from "../../../features/shopping/orders-page/OrdersPage";

export const Route = createLazyFileRoute("/_suspended-layout/suspended/orders")({
  component: () => <OrdersPage isSuspended={true} />,
});
