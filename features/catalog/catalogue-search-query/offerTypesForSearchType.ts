const offerTypes: Partial<Record<string, string[]>> = {
  gift_card: ["GIFT_CARD"],
  ticket: ["TICKET"],
  url: ["BASE", "URL"],
  promo_code: ["COUPON_CLAIMABLE", "COUPON_PUBLIC"],
};

/** People choose among fewer kinds of offers than the index knows. */
export const offerTypesForSearchType = (searchType: string): string[] =>
  offerTypes[searchType] ?? [];
