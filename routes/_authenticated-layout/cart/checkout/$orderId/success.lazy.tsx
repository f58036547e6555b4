/*
 * Shows the accepted payment page for the order named in the path.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { PaymentAcceptedPage } from "../../../../../features/shopping/payment-results/PaymentAcceptedPage";

/**
 * The id comes from the address, so a reload still finds the same order.
 */
const SuccessRoute = () => <PaymentAcceptedPage orderId={Route.useParams().orderId} />;

export const Route = createLazyFileRoute("/_authenticated-layout/cart/checkout/$orderId/success")({
  component: SuccessRoute,
});
