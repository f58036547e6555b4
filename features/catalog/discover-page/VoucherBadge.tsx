import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { percentText } from "../offer-presentation/percentText";
import { DealPill } from "./DealPill";
import type { VoucherBadgeFragment } from "./DiscoverPage.generated";

interface VoucherBadgeProps {
  voucher: VoucherBadgeFragment;
  className?: string;
}

export const VoucherBadge = ({ voucher, className }: VoucherBadgeProps) => {
  const formatMoney = useFormatMoney();
  const { language } = useTranslation().i18n;
  const content = () => {
    switch (voucher.__typename) {
      case "VoucherAmountCurrencyUpdate":
        return (
          <>
            <s className="mr-1.5 font-medium opacity-75">
              {formatMoney(voucher.previousAmount, voucher.currency)}
            </s>
            {formatMoney(voucher.nextAmount, voucher.currency)}
          </>
        );
      case "VoucherPercentDiscount":
        return voucher.percentAmount ? percentText(voucher.percentAmount, language) : null;
      case "VoucherFlatDiscount":
        return voucher.flatAmount ? `-${formatMoney(voucher.flatAmount, voucher.currency)}` : null;
      case "VoucherReward":
        return voucher.quantity && voucher.quantity > 0 ? (
          `${voucher.quantity} ${voucher.reward}`
        ) : (
          <span className="text-note">{voucher.reward}</span>
        );
      default:
        return null;
    }
  };
  const shown = content();
  return shown && <DealPill className={className}>{shown}</DealPill>;
};
