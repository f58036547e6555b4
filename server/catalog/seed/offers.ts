/*
 * Turns one campaign idea into its offers, with the kind of sale choosing the branch. Tickets and
 * cards go through `addProduct`, which also creates a product and variants; links and codes are
 * stored directly with a voucher. `amount` is a price in the first group and a percentage in the
 * second. One call uses up to five positions from `from` on, so a further call for the same
 * campaign must start after them.
 */
import type { CampaignIdea } from "../data/shelves";
import type { OfferRecord } from "../records";

import { addOffer, shared, type Setting } from "./offerBase";
import { addProduct } from "./products";
import { codeOf, voucherOf } from "./vouchers";

const byCity = ["Paris", "Lyon", "Marseille", "Bordeaux", "Lille"];

/** Puts on sale what a campaign promises. */
export const seedOffers = (
  setting: Setting,
  [sale, fr, en, amount]: CampaignIdea,
  withCities: boolean,
): void => {
  const { db, random, campaign, from = 0 } = setting;
  const title = { fr, en };
  const add = (offer: OfferRecord) => addOffer(db, offer);
  // Goes to the nearest 50, then 10 below: 1234 becomes 1250, then 1240. Anything under 25 would
  // come out as -10.
  const round = (value: number) => Math.round(value / 50) * 50 - 10;

  if (sale === "tickets" && withCities) {
    // Each city costs 60 less before rounding: from 3000 the first three prices are 2990, 2940 and
    // 2890. The last city takes off 240, so the amount must lie well above that.
    for (const [index, city] of byCity.entries())
      addProduct(
        setting,
        sale,
        { fr: `${fr} – ${city}`, en: `${en} – ${city}` },
        from + index,
        { sort: "fixed", values: [round(amount - index * 60)] },
        [city],
      );
  } else if (sale === "tickets") {
    addProduct(setting, sale, { fr: `${fr} – adulte`, en: `${en} – adult` }, from, {
      sort: "fixed",
      values: [amount],
    });
    addProduct(setting, sale, { fr: `${fr} – enfant`, en: `${en} – child` }, from + 1, {
      sort: "fixed",
      values: [round(amount * 0.7)],
    });
  } else if (sale === "dated") {
    addProduct(setting, sale, title, from, { sort: "dated", from: amount });
  } else if (sale === "cards") {
    // About a half, one, one and a half and two and a half times the amount, in whole thousands:
    // 2000 gives 1000, 2000, 3000 and 5000. Below 1000 the first value would be 0.
    addProduct(setting, sale, title, from, {
      sort: "fixed",
      values: [1, 2, 3, 5].map((times) => Math.round((amount * times) / 2000) * 1000),
    });
  } else if (sale === "range") {
    addProduct(setting, sale, title, from, { sort: "range", min: 1000, max: amount * 3 });
  } else {
    // The expiry is taken out because its place differs: on the coupon for a code, on the offer
    // itself for a claim, and nowhere for a link.
    const { expiresAt, ...base } = shared(setting, sale, title, from);
    const offer = { ...base, voucher: voucherOf(random, base.id, amount) };
    if (sale === "link") add({ ...offer, __typename: "OfferUrl", type: "URL" });
    if (sale === "code") {
      const value = codeOf(campaign.brand.name, amount);
      add({
        ...offer,
        __typename: "OfferCouponPublic",
        type: "COUPON_PUBLIC",
        coupon: { __typename: "Coupon", id: `coupon-${offer.id}`, value, expiresAt },
      });
    }
    if (sale === "claim")
      add({
        ...offer,
        __typename: "OfferCouponClaimable",
        type: "COUPON_CLAIMABLE",
        expiresAt,
        claimInterval: random.pick([1440, 1440, 4320, 10080, null]),
        claimCountMax: random.pick([null, 1, 3, 5]),
        inventoryQuantity: random.pick([500, 500, 120, 8, 0]),
      });
  }
};
