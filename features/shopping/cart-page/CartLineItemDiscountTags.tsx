/*
 * Shows the reductions on a cart line as small tags, the product's own first and then the
 * allowance's. The type guards pick at most the matching form for the allowance, and zero values
 * give no tag.
 */
import {
  isSubventionDiscountAmount,
  isSubventionDiscountPercentage,
} from "../../../core/pricing/typeguards";
import { DiscountTag } from "../../catalog/offer-presentation/DiscountTag";
import type { CartLine } from "./lineStock";

/** What the product itself is reduced by, then what the allowance adds. */
export const CartLineItemDiscountTags = ({ line }: { line: CartLine }) => {
  const { amounts, discountSubvention, productVariant } = line;
  const { discount } = productVariant.product;
  const { currency } = amounts;
  // A discount has either a set or a computed percentage. With 15 the tag shows a percentage; with
  // null it falls back to the line's `discountAmount`. Without a discount the value is falsy but
  // unused, as the tag checks `discount` first.
  const percent =
    discount && ("percentOff" in discount ? discount.percentOff : discount.percentOffComputed);
  return (
    <div className="flex flex-wrap justify-end gap-1 empty:hidden">
      {discount &&
        (percent === null ? (
          <DiscountTag type="amount" valueOff={amounts.discountAmount} currency={currency} />
        ) : (
          <DiscountTag type="percent" valueOff={percent} />
        ))}
      {isSubventionDiscountPercentage(discountSubvention) &&
        discountSubvention.percentageDiscounted > 0 && (
          <DiscountTag type="discountPercent" valueOff={discountSubvention.percentageDiscounted} />
        )}
      {isSubventionDiscountAmount(discountSubvention) &&
        discountSubvention.amountDiscounted > 0 && (
          <DiscountTag
            type="discountAmount"
            valueOff={discountSubvention.amountDiscounted}
            currency={currency}
          />
        )}
    </div>
  );
};
