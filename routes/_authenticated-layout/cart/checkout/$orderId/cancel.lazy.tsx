/*
 * Shows the refused payment page for an order. The order id stays in the path and isn't passed as
 * a prop.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { PaymentRefusedPage } from "../../../../../features/shopping/payment-results/PaymentRefusedPage";

export const Route = createLazyFileRoute("/_authenticated-layout/cart/checkout/$orderId/cancel")({
  component: PaymentRefusedPage,
});
