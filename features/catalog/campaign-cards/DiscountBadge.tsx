import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { useFormatPercent } from "../../../core/money/useFormatPercent";
import { cn } from "../../../ui/cn";
import type { CampaignCardDiscountBadgeFragment } from "./CampaignCards.generated";

interface DiscountBadgeProps {
  discount: CampaignCardDiscountBadgeFragment;
  className?: string;
}

/** The best price advantage of a campaign, in a few signs. */
export const DiscountBadge = ({ discount, className }: DiscountBadgeProps) => {
  const formatMoney = useFormatMoney();
  const formatPercent = useFormatPercent();
  const text = () => {
    switch (discount.__typename) {
      case "FlatDiscount":
        return discount.percentComputed === null
          ? `-${formatMoney(discount.amount, discount.currency)}`
          : formatPercent(-Math.abs(Math.floor(discount.percentComputed)));
      case "PercentageDiscount":
        return formatPercent(-Math.floor(discount.percent));
      case "RewardDiscount":
        return (
          <>
            {(discount.quantity ?? 0) > 0 && <strong>{discount.quantity} </strong>}
            {discount.description}
          </>
        );
      default:
        return null;
    }
  };
  return (
    <span
      className={cn(
        "truncate rounded-full bg-primary px-3 py-1 text-body font-bold text-on-primary tabular-nums shadow-md",
        className,
      )}
    >
      {text()}
    </span>
  );
};
