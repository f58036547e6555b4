import { useFormatPercent } from "../../../core/money/useFormatPercent";
import { ProgressBar } from "../../../ui/controls/ProgressBar";

interface UseRateRowProps {
  label: string;
  percentage: number;
  className?: string;
}

export const UseRateRow = ({ label, percentage, className }: UseRateRowProps) => {
  const formatPercent = useFormatPercent();
  return (
    <li className={className}>
      <div className="mb-1.5 flex justify-between gap-3">
        <span className="truncate" title={label}>
          {label}
        </span>
        <strong className="shrink-0 tabular-nums">{formatPercent(percentage)}</strong>
      </div>
      <ProgressBar value={percentage} variant="thick" />
    </li>
  );
};
