/*
 * Shows what is left of an allowance that takes a fixed amount off each article: a count, a bar
 * and the discount itself. The edge carries the quantities and its node the amount, and any other
 * kind of node renders nothing. Once the allowance has ended, the colours fade but the figures
 * stay.
 */
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { ProgressBar } from "../../../ui/controls/ProgressBar";
import { Text } from "../../../ui/text/Text";
import { percentLeft, type AdvantageSummaryProps } from "./advantageSummary";

/** How many articles are left, and what each costs less. */
export const AdvantageDiscountAmountSummary = ({ edge, ended }: AdvantageSummaryProps) => {
  const { t } = useTranslation();
  const formatMoney = useFormatMoney();
  const { node, quantityTotal, quantityConsumed } = edge;
  // Comes after the hooks, since React needs them called in the same order on every render; it
  // also narrows node so that amountDiscounted can be read.
  if (node.__typename !== "SubventionDiscountAmount") return null;
  const total = quantityTotal ?? 0;
  const color = ended ? "text-neutral-medium" : "text-primary-dark";
  return (
    <>
      <Text type="heading-1" as="p">
        <span className={color}>
          {t("AdvantageCardHeader.items", { count: Math.max(total - (quantityConsumed ?? 0), 0) })}
        </span>{" "}
        <span className="text-[0.6em] font-semibold">
          {t("AdvantageDetail.discount.on", { value: total })}
        </span>
      </Text>
      <ProgressBar
        variant="thick"
        value={percentLeft(quantityConsumed, total)}
        isDisabled={ended}
        className="w-40"
      />
      <Text bold className={color}>
        {t("AdvantageDetail.discount.amountDiscounted", {
          discount: formatMoney(node.amountDiscounted),
        })}
      </Text>
    </>
  );
};
