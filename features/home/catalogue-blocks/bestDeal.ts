/*
 * Reduces a campaign from the best deals query to the plain texts a card needs. toBestDeal settles
 * logo, title and kind of offer, and leaves the wording of a discount to discountLabel. Amounts
 * follow the language i18next has at the time of the call.
 */
import i18next from "i18next";
import { formatMoney } from "../../../core/money/money";
import { formatPercent } from "../../../core/money/numberFormat";
import { percentText } from "../../catalog/offer-presentation/percentText";
import type { HomeViewBestDealsQuery } from "./HomeCatalogueBlocks.generated";

/** The values are shown where an offer says nothing of its own. */
export const BestDealOfferType = { INTERNAL: "Offre interne", SPECIAL: "special" } as const;

type Company = NonNullable<NonNullable<HomeViewBestDealsQuery["viewer"]>["company"]>;
type BestDealNode = NonNullable<Company["catalog"]>["bestDealPagination"]["edges"][number]["node"];
type Discount = NonNullable<NonNullable<BestDealNode["cardInfos"]>["discount"]>;

export interface BestDeal {
  id: string;
  logo: string;
  title: string;
  offerType?: keyof typeof BestDealOfferType;
  offerTypeLabel?: string;
  discount?: string;
}

/**
 * A flat discount reads as a percentage where one was computed, otherwise as an amount with a
 * minus before it. A reward names its quantity only above 1: 3 gives "3 seats", while 1 or null
 * gives "seats".
 */
const discountLabel = (discount: Discount): string => {
  switch (discount.__typename) {
    case "PercentageDiscount":
      return formatPercent(-discount.percentagePercent, i18next.language);
    case "FlatDiscount":
      return discount.percentComputed === null
        ? `-${formatMoney(discount, i18next.language)}`
        : percentText(discount.percentComputed, i18next.language);
    case "RewardDiscount":
      return (discount.quantity ?? 1) > 1
        ? `${discount.quantity} ${discount.description}`
        : discount.description;
  }
};

export const toBestDeal = ({
  id,
  name,
  brand,
  thumbnailURL,
  hasInternalOffer,
  cardInfos,
}: BestDealNode): BestDeal => {
  const discount = cardInfos?.discount;
  // Empty strings count as missing, hence || and not ??.
  const deal = { id, logo: brand.logoURL || thumbnailURL || "", title: name || brand.name || "" };
  // A reward of quantity 0 is an offer and not a discount: its description becomes the label, and
  // a possible internal offer is passed over.
  if (discount?.__typename === "RewardDiscount" && discount.quantity === 0)
    return { ...deal, offerType: "SPECIAL", offerTypeLabel: discount.description };
  // Spreading false, null or undefined adds no key, so absent parts are left out of the deal.
  return {
    ...deal,
    ...(hasInternalOffer && { offerType: "INTERNAL" }),
    ...(discount && { discount: discountLabel(discount) }),
  };
};
