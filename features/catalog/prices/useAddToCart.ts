import { useApolloClient } from "@apollo/client/react";
import i18next from "i18next";
import { useState } from "react";
import { useTracking } from "../../../core/analytics/useTracking";
import { formatDate } from "../../../core/dates/dates";
import { hasErrorCode } from "../../../core/errors/graphqlErrors";
import { showApiError } from "../../../core/errors/showApiError";
import { asOwnChange } from "../../../core/graphql/ownChanges";
import { refetchShown } from "../../../core/graphql/refetchShown";
import type { CartItemBeneficiaryInput } from "../../../core/graphql/types.generated";
import { useActiveCart } from "./useActiveCart";
import { useIsHere } from "../../../core/navigation/useIsHere";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import type { CampaignAllowance } from "../campaign-page/campaignAllowance";
import { useSearchInsights } from "../search-index/useSearchInsights";
import { useCartConfirmationSlide } from "../ticket-holders/CartConfirmationSlideContext";
import { prepareCartConfirmation } from "../ticket-holders/CartConfirmationDrawer";
import { addErrorKey } from "./addErrorKey";
import { cartAddProperties } from "./cartAddProperties";
import { useOrderAddItemMutation, type OfferProductActionFragment } from "./Prices.generated";
import type { Purchase } from "./purchase";

interface AddToCart {
  offer: OfferProductActionFragment;
  allowance: CampaignAllowance | undefined;
  campaignId: string;
  queryID: string | undefined;
}

interface Order {
  variantId: string;
  purchase: Purchase;
  /** In cents, when the buyer chose the price. */
  customAmount?: number | undefined;
  date?: Date | undefined;
  holders?: CartItemBeneficiaryInput[] | undefined;
}

/** Puts articles into the viewer's cart, and tells of it or of what stands in the way. */
export const useAddToCart = ({ offer, allowance, campaignId, queryID }: AddToCart) => {
  const client = useApolloClient();
  const { track } = useTracking();
  const attempt = useAttempt();
  const isHere = useIsHere();
  const { addedToCartObjectIds } = useSearchInsights();
  const { getCart, refreshCart } = useActiveCart();
  const { currentCartConfirmationSlide, setCurrentCartConfirmationSlide } =
    useCartConfirmationSlide();
  const [addItem] = useOrderAddItemMutation();
  const [errorKey, setErrorKey] = useState<string>();
  const [loading, setLoading] = useState(false);
  const [addedId, setAddedId] = useState<string>();

  const send = async ({ variantId, purchase, customAmount, date, holders }: Order) => {
    const { metadata } = offer.product;
    const cart = await getCart();
    const addTo = (cartId = "") =>
      addItem({
        variables: {
          cartId,
          productVariantId: variantId,
          discountSubventionId: allowance?.subvention.id,
          input: {
            quantity: purchase.quantity,
            customAmount,
            metadata: {
              ...(metadata?.dateRequired && date && { date }),
              ...(metadata?.timeRequired && date && { time: formatDate(date, "HH:mm") }),
              ...(holders && { beneficiaries: holders }),
            },
          },
        },
      });
    const { data } = await addTo(cart?.id).catch(async (error: unknown) => {
      if (!hasErrorCode(error, "cart/already-paid")) throw error;
      return addTo((await refreshCart())?.id);
    });
    const added = data?.cartItemCreate;
    if (!added?.cartItem?.id) throw new Error("No lineitem created");
    // The header counts what is in the cart that it knows. And who was quicker than the answer is in
    // the cart already.
    refetchShown(client, cart ? ["ViewerCart"] : ["ViewerCart", "ViewerCartButton"]);
    // Its line may have held some before: people are told of what they have just added.
    return { item: { ...added.cartItem, quantity: purchase.quantity }, cart: added.cart };
  };

  const report = ({ quantity, basePrice, unitPrice }: Purchase) => {
    const price = unitPrice ?? 0;
    addedToCartObjectIds({
      eventName: `Product Added To Cart${queryID ? " After Search" : ""}`,
      objectIDs: [campaignId],
      queryID,
      currency: "EUR",
      value: (price * quantity) / 100,
      objectData: [
        { quantity, price: price / 100, discount: ((basePrice ?? price) - price) / 100 },
      ],
    });
  };

  /** False: it failed, which was shown. */
  const addToCart = async (order: Order): Promise<boolean> => {
    setErrorKey(undefined);
    setLoading(true);
    prepareCartConfirmation();
    let isAdded = false;
    try {
      const { item, cart } = await send(order);
      isAdded = true;
      setAddedId(item.id);
      // The next article gets what this one leaves of the allowance.
      if (allowance) refetchShown(client, ["CampaignDetails"]);
      setCurrentCartConfirmationSlide({ item, totalCount: cart.cartItemsQuantity });
      report(order.purchase);
      track("u_checkout_offer-to-cart_added", cartAddProperties(item, cart.id, offer.__typename));
    } catch (error) {
      const key = addErrorKey(error);
      setErrorKey(key);
      if (!key) showApiError(error);
      // The text beside the offer lies behind the dialog that asks for the holders, goes with an
      // allowance that isn't offered any more, or was left.
      else if (order.holders || key === "maxBudgetExceeded" || !isHere())
        toast.error(i18next.t(`campaignDetails.offers.offer.${key}`));
      // Without an answer nobody knows whether the article arrived: the cart's count tells. And what
      // was refused may have been sold out, or the allowance used up, since the page was opened.
      refetchShown(client, ["ViewerCartButton", "CampaignDetails", "CampaignOffers"]);
    }
    setLoading(false);
    return isAdded;
  };
  // Until the person sees that it worked, another press would only mean the same article.
  const isConfirming = Boolean(addedId) && currentCartConfirmationSlide?.item.id === addedId;
  return {
    addToCart: (order: Order) => asOwnChange(attempt(() => addToCart(order))),
    loading: loading || isConfirming,
    errorKey,
  };
};
