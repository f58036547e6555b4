import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { Text } from "../../../ui/text/Text";
import { DiscountTag } from "./DiscountTag";
import type { OfferVoucherFragment } from "./OfferPresentation.generated";
import { StruckPrice } from "./StruckPrice";

export const OfferVoucher = ({ voucher }: { voucher: OfferVoucherFragment }) => {
  const formatMoney = useFormatMoney();
  switch (voucher.__typename) {
    case "VoucherReward":
      return <DiscountTag type="reward" reward={voucher.reward} quantity={voucher.quantity} />;
    case "VoucherPercentDiscount":
      return <DiscountTag type="percent" valueOff={voucher.percentAmount} />;
    case "VoucherFlatDiscount":
      return (
        <DiscountTag type="amount" valueOff={voucher.flatAmount} currency={voucher.currency} />
      );
    case "VoucherAmountCurrencyUpdate":
      return (
        <span className="flex flex-wrap items-baseline justify-end gap-x-2">
          <StruckPrice price={formatMoney(voucher.previousAmount, voucher.currency)} />
          <Text as="span" type="heading-2">
            {formatMoney(voucher.nextAmount, voucher.currency)}
          </Text>
        </span>
      );
    default:
      return null;
  }
};
