/*
 * Flattens a cart line into the properties tracked on its removal; price is the line's total, not
 * that of one article.
 */
import type { CartLine } from "./lineStock";

export const removalProperties = (
  { amounts, quantity, productVariant, offer }: CartLine,
  cartId: string,
) => ({
  price: amounts.totalPriceAfterTaxes,
  quantity,
  brand_id: productVariant.product.brand.id,
  brand_name: productVariant.product.brand.name,
  campaign_id: offer.campaign?.id ?? "",
  campaign_name: offer.campaign?.name ?? "",
  cart_id: cartId,
  offer_id: offer.id,
});
