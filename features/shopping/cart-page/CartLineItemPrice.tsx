/*
 * Shows what one article of a cart line costs once its allowance is taken off, and under it the
 * line's total when more than one is held. The figures come from the line's amounts and are only
 * subtracted here; the allowance itself decides nothing but the colour.
 */
import { useTranslation } from "react-i18next";
import { SubventionState } from "../../../core/graphql/types.generated";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { cn } from "../../../ui/cn";
import { Text } from "../../../ui/text/Text";
import { StruckPrice } from "../../catalog/offer-presentation/StruckPrice";
import { CartLineItemDiscountTags } from "./CartLineItemDiscountTags";
import type { LineAllowance } from "./lineAllowance";
import type { CartLine } from "./lineStock";

interface CartLineItemPriceProps {
  line: CartLine;
  allowance: LineAllowance | undefined;
}

/** The price of one article, and of all when there are several: these add up to the subtotal. */
export const CartLineItemPrice = ({ line, allowance }: CartLineItemPriceProps) => {
  const { t } = useTranslation();
  const { amounts, quantity } = line;
  const formatMoney = useFormatMoney(amounts.currency);
  const allowanceDiscount = amounts.discountSubventionAmount ?? 0;
  // Either kind of reduction strikes the higher price. With an amount of 3000, a unit price of
  // 2500 and an allowance of 400, 3000 is struck and 2100 stands beside it.
  const isReduced = allowanceDiscount > 0 || amounts.amount > amounts.unitPriceAfterTaxes;
  const isFunded = allowance?.discountSubvention.state === SubventionState.Published;
  // Taken from the line's own totals, not from the shown unit price times the quantity.
  const total = amounts.totalPriceAfterTaxes - (amounts.totalDiscountSubventionAmount ?? 0);
  return (
    <div className="flex flex-col items-end gap-1 text-right tabular-nums">
      <CartLineItemDiscountTags line={line} />
      <div className="flex flex-wrap items-baseline justify-end gap-x-2">
        {isReduced && <StruckPrice price={formatMoney(amounts.amount)} />}
        <Text type="large" bold as="span" className={cn(isFunded && "text-primary-dark")}>
          {formatMoney(amounts.unitPriceAfterTaxes - allowanceDiscount)}
        </Text>
      </div>
      {quantity > 1 && (
        <Text type="caption" className="text-neutral-medium">
          {t("cart.cartLineItem.lineTotal", { amount: formatMoney(total) })}
        </Text>
      )}
    </div>
  );
};
