/*
 * Shows one rate twice, as a formatted percentage and as a bar, under a label that wraps when it
 * is long.
 */
import { useFormatPercent } from "../../../core/money/useFormatPercent";
import { ProgressBar } from "../../../ui/controls/ProgressBar";

interface UseRateRowProps {
  label: string;
  /**
   * On a scale where 25 means a quarter, as shareOf returns it, not a fraction of 1.
   */
  percentage: number;
  className?: string;
}

export const UseRateRow = ({ label, percentage, className }: UseRateRowProps) => {
  const formatPercent = useFormatPercent();
  return (
    <li className={className}>
      <div className="mb-1.5 flex items-end justify-between gap-3">
        <span className="min-w-0 wrap-break-word">{label}</span>
        <strong className="shrink-0 tabular-nums">{formatPercent(percentage)}</strong>
      </div>
      <ProgressBar value={percentage} variant="thick" />
    </li>
  );
};
