const order = ["TICKET", "GIFT_CARD", "COUPON_CLAIMABLE", "COUPON_PUBLIC", "URL"];

/** Puts offer types in the order in which people see them, in place; the others come first. */
export const sortOfferTypes = <Type extends string>(types: Type[]): Type[] =>
  types.sort((a, b) => order.indexOf(a) - order.indexOf(b));
