import { useEffect, useEffectEvent, useState } from "react";
import { useTranslation } from "react-i18next";
import { graphqlErrorsOf } from "../../../core/errors/graphqlErrors";
import { matchApiError } from "../../../core/errors/matchApiError";
import { ChangedError, ensureAsShown } from "../../../core/graphql/asShown";
import { readShownAnew } from "../../../core/graphql/readShownAnew";
import { safeUrl } from "../../../core/links/safeUrl";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { useIsHere } from "../../../core/navigation/useIsHere";
import { useLoadPage } from "../../../core/navigation/useLoadPage";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import { backInApp } from "../../../core/platform/backInApp";
import { env } from "../../../core/settings/env";
import { getMangopayParamErrorFields } from "../../account/payment-provider-personal-data/getMangopayParamErrorFields";
import type { FundedCart } from "../cart-allowances/fundedCart";
import { notePlacedOrder } from "../payment-results/placedOrder";
import { useCartCheckoutMutation } from "./CartCheckout.generated";
import { cartTerms } from "./cartTerms";
import { OrderNotice } from "./OrderNotice";

interface CheckoutOptions {
  cartId: string;
  /** Reads the cart anew, and gives the one that is active now; null when there is none. */
  refreshCart: () => Promise<FundedCart | null | undefined>;
  /** The payment provider wants to know more about the person: the names of its fields. */
  onMissingData: (fields: string[]) => void;
  /** The cart is no longer the one that was agreed to, and has been read anew. */
  onChanged: () => void;
}

/** Orders the cart: leaves for the payment page, or says what stands in the way. */
export const useCheckout = ({ cartId, refreshCart, onMissingData, onChanged }: CheckoutOptions) => {
  const { t } = useTranslation("translation", { keyPrefix: "cart" });
  const navigate = useNavigate();
  const formatMoney = useFormatMoney();
  const isHere = useIsHere();
  const loadPage = useLoadPage();
  const [sendCheckout, { client }] = useCartCheckoutMutation();
  const attempt = useAttempt();
  const [isBusy, setIsBusy] = useState(false);
  const showOrder = () => {
    notePlacedOrder(cartId);
    if (loadPage(`/cart/checkout/${cartId}/success`)) return;
    toast.success(<OrderNotice isPlaced />);
    void readShownAnew(client);
  };

  /** What only the cart can go on with. */
  const goOn = (step: () => unknown) =>
    isHere() ? step() : toast.error(<OrderNotice isPlaced={false} />);

  const release = async () => {
    // Whatever it holds by now: a cart that has changed isn't paid.
    const active = await refreshCart().catch(() => undefined);
    // One that was paid is empty: its page is shorter, and would say so above a phone's screen.
    if (active !== undefined && active?.id !== cartId) window.scrollTo({ top: 0 });
    setIsBusy(false);
  };
  // Back from the payment page, the browser may show this page just as it was left.
  const onReturn = useEffectEvent((event: PageTransitionEvent) => {
    if (event.persisted) void release();
  });
  useEffect(() => {
    const listener = (event: PageTransitionEvent) => onReturn(event);
    window.addEventListener("pageshow", listener);
    return () => window.removeEventListener("pageshow", listener);
  }, []);

  const explain = (error: unknown) => {
    const show = (key: string) => () => toast.error(t(key));
    const showChange = () => {
      onChanged();
      toast.error(t("cartModal.errors.changed"));
    };
    matchApiError(error, {
      "stripe/amount-too-small": show("cartModal.errors.paymentInadequate"),
      "company/wallet-not-provisionned": show("cartModal.errors.walletNotProvisionned"),
      "cart/subvention-expired": show("cart.errors.subventionExpiredPrecheck"),
      "cart/subvention-total-budget-exceeded": show("cart.errors.subventionTotalBudgetExceeded"),
      "cart/billing-address-required": () => goOn(() => navigate({ to: "/cart/address-form" })),
      // The cart names what is sold out.
      "order/product-variant-exceed-stock": showChange,
      "cart/already-paid": show("cartModal.errors.alreadyPaid"),
      "payment-limit/ceiling-reached": (details) => {
        const limit = details && "limit" in details ? Number(details.limit) : 0;
        toast.error(
          limit
            ? t("cartModal.errors.paymentLimitCeilingReachedWithLimit", {
                limit: formatMoney(limit),
              })
            : t("cartModal.errors.paymentLimitCeilingReachedWithoutLimit"),
        );
      },
      "mangopay/param-error": () => goOn(() => onMissingData(getMangopayParamErrorFields(error))),
      default: show("cartModal.errors.default"),
    });
  };

  /** `agreed` is the cart as it was shown when the person agreed to it. */
  const checkOut = async (agreed: FundedCart) => {
    if (isBusy) return;
    setIsBusy(true);
    try {
      await ensureAsShown({
        id: cartId,
        shown: agreed,
        read: async () => {
          const active = await refreshCart();
          // Another one is active once this one has been ordered: the answer may have been lost.
          return active?.id === cartId ? active : undefined;
        },
        terms: cartTerms,
        text: t("cartModal.errors.changed"),
        show: onChanged,
      });
      const { data } = await sendCheckout({
        variables: { cartId, returnTo: env.APP_WEBHOOK_URL },
      });
      const checkout = data?.cartCheckout;
      // Nothing is left to pay. Without any answer, it has failed.
      if (checkout && !checkout.url) return showOrder();
      const page = safeUrl(checkout?.url);
      if (!page) throw new Error("The checkout gave no payment page");
      goOn(() => loadPage(page));
      if (await backInApp()) await release();
    } catch (error) {
      if (error instanceof ChangedError) return setIsBusy(false);
      const active = await refreshCart().catch(() => undefined);
      // The answer was lost, but the cart has been ordered: nothing is left to pay.
      const isOrdered = active !== undefined && active?.id !== cartId;
      if (isOrdered && !graphqlErrorsOf(error).length) return showOrder();
      explain(error);
      setIsBusy(false);
    }
  };
  return { checkOut: (agreed: FundedCart) => attempt(() => checkOut(agreed)), isBusy };
};
