/*
 * Works out what an offer saves and finds, among several offers, the one that saves most. For each
 * offer, bestDeal asks dealOf for a saving, which comes from the product's discount or else from
 * the voucher, brought to the common Deal shape. That shape is then reduced to a single number by
 * worth, and the highest number wins. The ranking goes by percentage and not by money, so a flat
 * amount without a known percentage ranks low however large it is. Nothing is stored or changed
 * along the way, so the same offers in the same order give the same answer.
 */
import type { DiscountRecord, LocalText, OfferRecord, VoucherRecord } from "./records";

/** What an offer saves, as a campaign's card shows it. */
export type Deal =
  | { __typename: "FlatDiscount"; amount: number; currency: "EUR"; percent: number | null }
  | { __typename: "PercentageDiscount"; percent: number }
  | { __typename: "RewardDiscount"; quantity: number | null; description: LocalText };

/**
 * Whatever is not a percentage is taken as an amount off. Its percentage comes ready computed from
 * the record and is passed on, because worth needs it to rank an amount against percentages.
 */
const ofDiscount = (discount: DiscountRecord): Deal =>
  discount.__typename === "DiscountPercentage"
    ? { __typename: "PercentageDiscount", percent: discount.percentOff }
    : {
        __typename: "FlatDiscount",
        amount: discount.amountOff,
        currency: "EUR",
        percent: discount.percentOffComputed,
      };

/**
 * The switch has no default on purpose of typing: with strict null checks, a new kind of voucher
 * leaves a path without a return, and the compiler reports it here.
 */
const ofVoucher = (voucher: VoucherRecord): Deal => {
  switch (voucher.__typename) {
    // For this kind, amount is a percentage and not money: 15 means 15 percent, so it must go to
    // percent and not to the amount of a flat discount.
    case "VoucherPercentDiscount":
      return { __typename: "PercentageDiscount", percent: voucher.amount };
    // The voucher knows how much it takes off but not from which price, so no percentage can be
    // worked out. The null makes worth rank it at 1, whatever the amount.
    case "VoucherFlatDiscount":
      return {
        __typename: "FlatDiscount",
        amount: voucher.amount,
        currency: voucher.currency,
        percent: null,
      };
    // Here the voucher gives a value before and after, which is enough to derive both the amount
    // and the percentage. From 5000 to 4000, the amount is 1000 and the percentage 20.
    case "VoucherAmountCurrencyUpdate": {
      const amount = voucher.previousAmount - voucher.nextAmount;
      // Not rounded: going from 3000 to 2000 gives 33.33…, so whoever displays it has to round.
      // The earlier amount is the divisor and must be above zero.
      const percent = (amount / voucher.previousAmount) * 100;
      return { __typename: "FlatDiscount", amount, currency: voucher.currency, percent };
    }
    // A reward has no percent field at all, unlike a flat discount, where it is null. That is why
    // worth tests for the field before it reads it.
    case "VoucherReward":
      return {
        __typename: "RewardDiscount",
        quantity: voucher.quantity,
        description: voucher.reward,
      };
  }
};

/**
 * The product's discount comes first: when an offer has both a discount and a voucher, the voucher
 * is not looked at and the two are not added up. Undefined means that the offer has neither.
 */
const dealOf = (offer: OfferRecord): Deal | undefined => {
  // Some kinds of offer have no product field, so its presence is tested first; this also lets
  // TypeScript narrow the union.
  const discount = "product" in offer ? offer.product.discount : null;
  if (discount) return ofDiscount(discount);
  return offer.voucher ? ofVoucher(offer.voucher) : undefined;
};

/** To compare deals: percentages by their size, other savings below them. */
const worth = (deal: Deal | undefined): number => {
  // Below the worth of real savings, yet above the -2 that bestDeal starts from, so an offer
  // without a saving can still be chosen when there is nothing better.
  if (!deal) return -1;
  // A flat discount of 20 percent counts 20; a flat one with a null percentage and a reward both
  // count 1. A deal of exactly 1 percent ties with those, and the order of the offers then
  // decides.
  return "percent" in deal && deal.percent !== null ? deal.percent : 1;
};

/** The offer that saves most, with what it saves. */
export const bestDeal = (
  offers: OfferRecord[],
): { offer: OfferRecord | null; deal: Deal | null; worth: number } => {
  // Starting at -2 lets the first offer win even without a saving, as that one counts -1. An empty
  // list leaves this value untouched: no offer, no deal and -2.
  let best: { offer: OfferRecord | null; deal: Deal | null; worth: number } = {
    offer: null,
    deal: null,
    worth: -2,
  };
  for (const offer of offers) {
    const deal = dealOf(offer);
    // The comparison is strict, so the earliest offer keeps its place on a tie: with 10, 20 and
    // 20, the second is returned. The missing deal becomes null to fit the declared result.
    if (worth(deal) > best.worth) best = { offer, deal: deal ?? null, worth: worth(deal) };
  }
  // The worth tells the cases apart for the caller: -2 when there were no offers, -1 when the
  // chosen offer saves nothing, and the size of the saving otherwise.
  return best;
};
