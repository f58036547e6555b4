import { useEffect, useEffectEvent } from "react";
import { graphqlErrorsOf } from "../../../core/errors/graphqlErrors";
import { NotFoundPage } from "../../../frame/not-found/NotFoundPage";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { DrumImage } from "../../../ui/pictures/pictures";
import { useSearchInsights } from "../../catalog/search-index/useSearchInsights";
import { usePaymentAcceptedPageQuery } from "./PaymentAcceptedPage.generated";
import { PaymentResult } from "./PaymentResult";
import { purchasedCampaigns } from "./purchasedCampaigns";

/** Says that an order is paid, once the server knows it. */
export const PaymentAcceptedPage = ({ orderId }: { orderId: string }) => {
  const { purchasedObjectIds } = useSearchInsights();
  const { data, loading, error, refetch } = usePaymentAcceptedPageQuery({ variables: { orderId } });
  const order = data?.order;

  const report = useEffectEvent(() => {
    if (order) purchasedObjectIds({ eventName: "Order Completed", ...purchasedCampaigns(order) });
  });
  useEffect(() => report(), [order?.id]);

  if (loading) return <PageLoader />;
  // An answer that refuses the order won't change; without one, the payment may well have passed.
  if (!data && !graphqlErrorsOf(error).length)
    return <QueryError className="my-auto" onRetry={() => refetch()} />;
  if (!order) return <NotFoundPage backTo="/orders" />;
  return <PaymentResult texts="cart.paymentAccepted" imgSrc={DrumImage} to="/orders" />;
};
