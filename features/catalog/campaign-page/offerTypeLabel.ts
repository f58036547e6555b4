/*
 * Gives an offer's type its icon and translated name in two lookups: typename to category, then
 * category to icon and translation key. Both coupon typenames share one category and so look the
 * same.
 */
import type { TFunction } from "i18next";
import type { KitIconName } from "../../../ui/icons/KitIcon";
import type { OfferItemFragment } from "./CampaignPage.generated";

type OfferTypename = OfferItemFragment["__typename"];
export type OfferTypeCategory = "coupon" | "gift" | "internal" | "ticket" | "url";

/**
 * The Record type demands an entry for each typename known at build time; the fallback below is
 * for those that appear only at run time.
 */
const categories: Record<OfferTypename, OfferTypeCategory> = {
  OfferBase: "internal",
  OfferCouponClaimable: "coupon",
  OfferCouponPublic: "coupon",
  OfferGiftCard: "gift",
  OfferTicket: "ticket",
  OfferUrl: "url",
};

/** A kind that the server came to know later counts as a coupon. */
const offerTypeCategory = (typename: OfferTypename): OfferTypeCategory =>
  categories[typename] ?? "coupon";

const labels: Record<OfferTypeCategory, { icon: KitIconName; key: string }> = {
  coupon: { icon: "LabelOutline", key: "discountCode" },
  internal: { icon: "SuitCaseOutline", key: "internal" },
  gift: { icon: "GiftOutline", key: "giftCard" },
  ticket: { icon: "TicketOutline", key: "ticket" },
  url: { icon: "ExternalLinkOutline", key: "url" },
};

/**
 * The `translate` passed in must be able to resolve keys under `offerType.label`.
 */
export const offerTypeLabel = (typename: OfferTypename, translate: TFunction) => {
  const { icon, key } = labels[offerTypeCategory(typename)];
  return { icon, text: translate(`offerType.label.${key}`) };
};
