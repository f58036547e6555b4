/*
 * Turns the amounts of a cart into a savings banner and a list of rows that ends with the total to
 * pay. Two figures are derived here, the total before discounts and the subtotal after allowance
 * discounts; the others are shown as the cart carries them. The subtotal's tooltip spells out the
 * steps between those two figures. Rows for funding and fees appear only when they apply.
 */
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { Tooltip } from "../../../ui/controls/Tooltip";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { AcornImage } from "../../../ui/pictures/pictures";
import { Text } from "../../../ui/text/Text";
import type { FundedCart } from "../cart-allowances/fundedCart";

interface RowProps {
  label: string;
  /**
   * Without a text, or with an empty one, the row has no info icon and no tooltip.
   */
  explanation?: string;
  children: ReactNode;
}

/**
 * Renders one `dt` and `dd` pair, so it has to stand inside the `dl` below.
 */
const Row = ({ label, explanation, children }: RowProps) => (
  <div className="flex items-center justify-between gap-4">
    <dt className="flex items-center gap-1.5">
      {label}
      {explanation && (
        <Tooltip id="orderFeeExplanations" placement="top" label={explanation}>
          <span className="grid size-6 place-items-center text-neutral-medium">
            <KitIcon name="InfoCircleOutline" />
          </span>
        </Tooltip>
      )}
    </dt>
    <dd className="text-right font-semibold tabular-nums">{children}</dd>
  </div>
);

interface CartTotalsProps {
  cart: FundedCart;
  /** Allowances take part in this cart. */
  isFunded: boolean;
}

/** From the price of the articles to what the person pays: each row leads to the next. */
export const CartTotals = ({ cart: { amounts }, isFunded }: CartTotalsProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "cart.cart" });
  // Bound to the cart's own currency, so that all amounts here are written alike.
  const formatMoney = useFormatMoney(amounts.currency);
  // `pricesAmountAfterTaxes` already has the discounts taken off, so they are added back to get
  // the earlier price. With 80 after a discount of 20, this gives 100, which is struck through
  // beside the subtotal. Without a discount both are equal and nothing is struck through.
  const orderTotal = amounts.pricesAmountAfterTaxes + amounts.discountsAmount;
  // Discounts paid by an allowance are still inside the price and come off here: 80 less 5 shows
  // 75.
  const subtotal = amounts.pricesAmountAfterTaxes - amounts.discountSubventionsAmount;
  // One tooltip line for each step, with the same example: 100, then -20, then -5, which ends at
  // the subtotal of 75. A step that doesn't apply yields `false` and is filtered out before the
  // lines are joined.
  const parts = [
    `${t("tooltip.total")} : ${formatMoney(orderTotal)}`,
    amounts.discountsAmount > 0 &&
      `${t("tooltip.plenvoDiscount")} : -${formatMoney(amounts.discountsAmount)}`,
    amounts.discountSubventionsAmount > 0 &&
      `${t("tooltip.usedSubventionDiscount")} (${amounts.discountSubventionsTotalQuantity}) : -${formatMoney(amounts.discountSubventionsAmount)}`,
  ];
  return (
    <>
      {amounts.discountsAmount !== 0 && (
        <div className="flex items-center gap-3 rounded-lg bg-primary-lightest px-4 py-3">
          <img src={AcornImage} alt="Savings" className="size-8" />
          <Text className="flex-1">{t("footer.savings")}</Text>
          <Text bold className="text-primary-dark tabular-nums">
            {formatMoney(amounts.discountsAmount)}
          </Text>
        </div>
      )}
      <dl className="flex flex-col gap-3">
        <Row label={t("footer.amountSubTotal")} explanation={parts.filter(Boolean).join("\n")}>
          {orderTotal > amounts.pricesAmountAfterTaxes && (
            <s className="mr-2 font-normal text-neutral-medium">{formatMoney(orderTotal)}</s>
          )}
          {formatMoney(subtotal)}
        </Row>
        {isFunded && (
          <Row label={t("footer.usedSubventions")}>
            {amounts.fundsAmount > 0 && "-"}
            {formatMoney(amounts.fundsAmount)}
          </Row>
        )}
        {amounts.feesAmountAfterTaxes !== 0 && (
          <Row
            label={t("footer.amountFees.label")}
            explanation={t("footer.amountFees.tooltip.content")}
          >
            {formatMoney(amounts.feesAmountAfterTaxes)}
          </Row>
        )}
        <div className="mt-1 flex items-baseline justify-between gap-4 border-t border-neutral-lighter pt-4">
          <dt className="text-large font-bold">{t("footer.amountTotal")}</dt>
          <dd className="heading-2 tabular-nums">{formatMoney(amounts.totalAmountAfterTaxes)}</dd>
        </div>
      </dl>
    </>
  );
};
