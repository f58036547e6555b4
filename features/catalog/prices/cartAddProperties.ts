import { formatIsoDate } from "../../../core/dates/dates";
import type { CartConfirmationSlideFragment } from "../ticket-holders/TicketHolders.generated";
import type { OfferProductActionFragment } from "./Prices.generated";

/** What analytics learn of an article that was put into the cart. */
export const cartAddProperties = (
  { amounts, quantity, productVariant }: CartConfirmationSlideFragment,
  cartId: string,
  offerType: OfferProductActionFragment["__typename"],
) => {
  const { brand, offer } = productVariant.product;
  return {
    price: amounts.amount,
    quantity,
    brand_id: brand.id,
    brand_name: brand.name,
    campaign_id: offer?.campaign?.id ?? "",
    campaign_name: offer?.campaign?.name ?? "",
    offer_id: offer?.id ?? "",
    offer_name: offer?.name ?? "",
    offer_start_date: offer?.startsAt ? formatIsoDate(offer.startsAt) : "",
    offer_end_date: offer?.endsAt ? formatIsoDate(offer.endsAt) : "",
    cart_id: cartId,
    offer_type: [offerType === "OfferTicket" ? "e-ticket" : "gift card"],
  };
};
