/*
 * Shows two euro amounts at either end of a row, each with a tooltip, above a thick progress bar.
 * The length of the bar comes from the percent prop alone, so the caller must pass a share that
 * belongs to the two amounts.
 */
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { ProgressBar } from "../../../ui/controls/ProgressBar";
import { Tooltip } from "../../../ui/controls/Tooltip";

interface BudgetBarProps {
  /** In cents, as the total. */
  consumed: number;
  total: number;
  /**
   * Handed to the bar without clamping; useComputePercentAndProgress gives 150 for 150 of 100.
   */
  percent: number;
  /** What the two amounts are. */
  consumedHint?: string;
  totalHint?: string;
}

/** What has been spent of what can be spent. */
export const BudgetBar = ({
  consumed,
  total,
  percent,
  consumedHint = "",
  totalHint = "",
}: BudgetBarProps) => {
  const formatMoney = useFormatMoney("EUR");
  return (
    <div>
      <div className="mb-2 flex justify-between gap-4 font-semibold tabular-nums">
        <Tooltip label={consumedHint} placement="top" className="text-primary-dark">
          {formatMoney(consumed)}
        </Tooltip>
        <Tooltip label={totalHint} placement="top" className="text-neutral-medium">
          {formatMoney(total)}
        </Tooltip>
      </div>
      <ProgressBar value={percent} variant="thick" />
    </div>
  );
};
