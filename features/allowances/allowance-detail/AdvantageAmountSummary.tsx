import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { cn } from "../../../ui/cn";
import { ProgressBar } from "../../../ui/controls/ProgressBar";
import { Text } from "../../../ui/text/Text";
import { percentLeft, type AdvantageSummaryProps } from "./advantageSummary";

/** How much money is left. */
export const AdvantageAmountSummary = ({ edge, ended }: AdvantageSummaryProps) => {
  const { t } = useTranslation();
  const formatMoney = useFormatMoney();
  const total = edge.amountTotal ?? 0;
  const consumed = edge.amountConsumed ?? 0;
  return (
    <>
      <Text type="heading-1" as="p" className="tabular-nums">
        <span className={ended ? "text-neutral-medium" : "text-primary-dark"}>
          {t("AdvantageCardHeader.remainingDetail", { price: formatMoney(total - consumed) })}
        </span>{" "}
        <span className={cn("text-[0.6em] font-semibold", ended && "text-neutral-medium")}>
          / {formatMoney(total)}
        </span>
      </Text>
      <ProgressBar variant="thick" value={percentLeft(consumed, total)} isDisabled={ended} />
    </>
  );
};
