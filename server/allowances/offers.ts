import { applyProductDiscount } from "../../core/pricing/productDiscount";
import type { CampaignRecord, OfferRecord, ProductVariantRecord } from "../catalog/records";
import { offersOf } from "../catalog/visibility";
import type { Context } from "../context";
import type { Database } from "../database";
import { budgetConsumedOf, discountsOf, fundsOf, isLeft, type Granted } from "./grants";
import type { DiscountRecord, FundRecord, GrantedRecord } from "./records";
import { covers, isForSale } from "./scope";
import { hasEnded } from "./state";

const lowestPriceOf = (variant: ProductVariantRecord) =>
  "priceValue" in variant ? variant.priceValue : variant.priceMin;

/** A fixed price is for articles up to a value, and only where it is a gain. */
const suits = (allowance: DiscountRecord, variant: ProductVariantRecord): boolean => {
  if (allowance.__typename !== "SubventionFixedPrice") return true;
  const lowest = lowestPriceOf(variant);
  const highest = "priceValue" in variant ? variant.priceValue : variant.priceMax;
  return highest > allowance.priceValue && lowest <= (allowance.maxInitialOfferPrice ?? highest);
};

/** What colleagues have left of a budget that all share still pays for one of the articles. */
const isInBudget = (
  db: Database,
  allowance: DiscountRecord,
  variants: ProductVariantRecord[],
): boolean => {
  if (allowance.__typename !== "SubventionFixedPrice" || allowance.maxBudget === null) return true;
  const left = allowance.maxBudget - budgetConsumedOf(db, allowance);
  return variants.some((variant) => {
    const price = applyProductDiscount(lowestPriceOf(variant), variant.product.discount);
    return Math.max(price - allowance.priceValue, 1) <= left;
  });
};

const lowersPrice = (db: Database, allowance: DiscountRecord, offer: OfferRecord): boolean => {
  if (!("product" in offer) || !covers(db, allowance, offer)) return false;
  const variants = offer.product.variants.filter((variant) => suits(allowance, variant));
  return variants.length > 0 && isInBudget(db, allowance, variants);
};

const discountsFor = ({ db }: Context, granted: Granted<DiscountRecord>[], offer: OfferRecord) =>
  granted.filter(({ allowance }) => lowersPrice(db, allowance, offer));

/** Whether colleagues have left too little of a budget that all share for any article. */
export const isUsedUp = (db: Database, allowance: GrantedRecord): boolean =>
  allowance.__typename === "SubventionFixedPrice" &&
  !db.offers.find((offer) => lowersPrice(db, allowance, offer));

/** The allowances with which the viewer can buy an offer for less. */
export const discountsOnOffer = (context: Context, offer: OfferRecord): DiscountRecord[] =>
  discountsFor(context, discountsOf(context.db, context.viewer, context.now()), offer).map(
    ({ allowance }) => allowance,
  );

/** The same for a whole campaign; what ends first stands first. */
export const discountsOnCampaign = (
  context: Context,
  campaign: CampaignRecord,
): Granted<DiscountRecord>[] => {
  const offers = offersOf(context, campaign).filter(isForSale);
  return discountsOf(context.db, context.viewer, context.now()).filter((granted) =>
    offers.some((offer) => discountsFor(context, [granted], offer).length > 0),
  );
};

/** The viewer's funds that can pay on a campaign. */
export const fundsOnCampaign = (context: Context, campaign: CampaignRecord): FundRecord[] => {
  const { db, viewer, now } = context;
  const offers = offersOf(context, campaign);
  return fundsOf(db, viewer, now())
    .filter((granted) => isLeft(granted) && !hasEnded(granted.allowance, now()))
    .map(({ allowance }) => allowance)
    .filter((allowance) => offers.some((offer) => covers(db, allowance, offer)));
};
