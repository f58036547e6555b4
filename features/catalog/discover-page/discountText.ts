import { percentText } from "../offer-presentation/percentText";
import type { DiscountBadgeFragment } from "./DiscoverPage.generated";

/** A flat discount shows in percent too, where that could be worked out. */
export const discountText = (
  discount: DiscountBadgeFragment,
  formatMoney: (cents: number) => string,
  language: string,
): string | undefined => {
  switch (discount.__typename) {
    case "DiscountFlat":
      return discount.percentOffComputed === null
        ? `-${formatMoney(discount.amountOff)}`
        : percentText(discount.percentOffComputed, language);
    case "DiscountPercentage":
      return percentText(discount.percentOff, language);
    default:
      // A kind that the server came to know later.
      return undefined;
  }
};
