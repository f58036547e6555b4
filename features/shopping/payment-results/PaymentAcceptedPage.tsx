import { useEffect, useEffectEvent } from "react";
import { useTranslation } from "react-i18next";
import { graphqlErrorsOf } from "../../../core/errors/graphqlErrors";
import { NotFoundState } from "../../../shell/not-found/NotFoundState";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { DrumImage } from "../../../ui/pictures/pictures";
import { Translation } from "../../../ui/text/Translation";
import { useSearchInsights } from "../../catalog/search-index/useSearchInsights";
import { usePaymentAcceptedPageQuery } from "./PaymentAcceptedPage.generated";
import { purchasedCampaigns } from "./purchasedCampaigns";

/** Says that an order is paid, once the server knows it. */
export const PaymentAcceptedPage = ({ orderId }: { orderId: string }) => {
  const { t } = useTranslation("translation", { keyPrefix: "cart.paymentAccepted" });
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
  if (!order)
    return (
      <div className="m-auto px-6 py-12">
        <NotFoundState />
      </div>
    );
  return (
    <>
      <title>{`${t("title")} · Plenvo`}</title>
      <EmptyState
        className="my-auto py-12"
        imgSrc={DrumImage}
        title={t("title")}
        message={
          <Translation
            i18nKey="cart.paymentAccepted.content"
            components={{ 1: <span className="mt-2 block" /> }}
          />
        }
        action={<ButtonLink to="/orders">{t("button")}</ButtonLink>}
      />
    </>
  );
};
