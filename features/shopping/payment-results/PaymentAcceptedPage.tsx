/*
 * Shows the outcome of a payment for one order, as accepted or still pending, and reports the
 * purchase once the order is loaded. The query result and `isPlacedOrder` together decide which
 * screen appears.
 */
import { useEffect, useEffectEvent } from "react";
import { graphqlErrorsOf } from "../../../core/errors/graphqlErrors";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { ClockImage, DrumImage } from "../../../ui/pictures/pictures";
import { useSearchInsights } from "../../catalog/search-index/useSearchInsights";
import { usePaymentAcceptedPageQuery } from "./PaymentAcceptedPage.generated";
import { PaymentResult } from "./PaymentResult";
import { isPlacedOrder } from "./placedOrder";
import { purchasedCampaigns } from "./purchasedCampaigns";

/** Says that an order is paid, or will be there once the server knows of its payment. */
export const PaymentAcceptedPage = ({ orderId }: { orderId: string }) => {
  const { purchasedObjectIds } = useSearchInsights();
  const { data, loading, error, refetch } = usePaymentAcceptedPageQuery({ variables: { orderId } });
  const order = data?.order;

  // Reads the latest order without being a dependency of the effect.
  const report = useEffectEvent(() => {
    if (order) purchasedObjectIds({ eventName: "Order Completed", ...purchasedCampaigns(order) });
  });
  // Without an order the id is undefined and nothing is reported. A refetch with the same id
  // doesn't report again.
  useEffect(() => report(), [order?.id]);

  // Either source is enough, so an order known as placed skips the loader and the retry screen.
  const isPaid = order || isPlacedOrder(orderId);
  if (loading && !isPaid) return <PageLoader />;
  // Only an answer tells that the order isn't known yet.
  if (!isPaid && !data && !graphqlErrorsOf(error).length)
    return <QueryError className="my-auto" onRetry={() => refetch()} />;
  return (
    <PaymentResult
      texts={isPaid ? "cart.paymentAccepted" : "cart.paymentPending"}
      imgSrc={isPaid ? DrumImage : ClockImage}
      to="/orders"
    />
  );
};
