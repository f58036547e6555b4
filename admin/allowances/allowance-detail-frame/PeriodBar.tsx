import { formatDate } from "../../../core/dates/dates";
import { ProgressBar } from "../../../ui/controls/ProgressBar";

interface PeriodBarProps {
  startsAt: Date | null;
  endsAt: Date | null;
  percent?: number;
}

/** The first and last day, and how far the time between them has gone. */
export const PeriodBar = ({ startsAt, endsAt, percent = 0 }: PeriodBarProps) => (
  <div>
    <div className="mb-2 flex justify-between gap-4 font-semibold text-neutral-medium tabular-nums">
      <span>{startsAt && formatDate(startsAt, "L")}</span>
      <span>{endsAt && formatDate(endsAt, "L")}</span>
    </div>
    <ProgressBar value={percent} variant="thick" />
  </div>
);
