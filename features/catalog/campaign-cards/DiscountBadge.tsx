import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { cn } from "../../../ui/cn";
import { percentText } from "../offer-presentation/percentText";
import type { CampaignCardDiscountBadgeFragment } from "./CampaignCards.generated";

interface DiscountBadgeProps {
  discount: CampaignCardDiscountBadgeFragment;
  className?: string;
}

/** The best price advantage of a campaign, in a few signs. */
export const DiscountBadge = ({ discount, className }: DiscountBadgeProps) => {
  const formatMoney = useFormatMoney();
  const { language } = useTranslation().i18n;
  const text = () => {
    switch (discount.__typename) {
      case "FlatDiscount":
        return discount.percentComputed === null
          ? `-${formatMoney(discount.amount, discount.currency)}`
          : percentText(discount.percentComputed, language);
      case "PercentageDiscount":
        return percentText(discount.percent, language);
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
