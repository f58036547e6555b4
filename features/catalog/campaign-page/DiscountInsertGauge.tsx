/*
 * Shows what is left of an allowance as "left/total" above a bar, and for articles adds a line
 * with their number. The two figures go through `show`, while the bar's percentage is worked out
 * from `consumed` and `total`, not from `value`. The caller therefore has to keep the three
 * numbers in the same unit and in step with each other.
 */
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { ProgressBar } from "../../../ui/controls/ProgressBar";
import { Text } from "../../../ui/text/Text";
import { shareLeft } from "./shareLeft";

interface DiscountInsertGaugeProps {
  value: number;
  total: number;
  consumed: number;
  /** Of a percentage the budget is counted, in cents; of the others the articles. */
  isPercentage: boolean;
}

/** What is left of an allowance. */
export const DiscountInsertGauge = ({
  value,
  total,
  consumed,
  isPercentage,
}: DiscountInsertGaugeProps) => {
  const { t } = useTranslation();
  const formatMoney = useFormatMoney();
  // Fractions of a cent are rounded off before formatting, so 1250.4 is shown as 1250 cents;
  // articles appear as they come.
  const show = (number: number) => (isPercentage ? formatMoney(Math.round(number)) : number);
  return (
    <div className="flex w-28 shrink-0 flex-col items-center gap-1 text-center">
      <Text type="caption" className="whitespace-nowrap text-neutral-dark tabular-nums">
        <strong className="text-large text-primary-dark">{show(value)}</strong>/{show(total)}
      </Text>
      <ProgressBar variant="thick" value={shareLeft(consumed, total)} />
      {!isPercentage && (
        <Text type="note" className="text-neutral-dark">
          {t("CampaignDiscountInsert.itemsLeft", { count: value })}
        </Text>
      )}
    </div>
  );
};
