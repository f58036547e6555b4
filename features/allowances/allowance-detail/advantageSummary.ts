import type { AdvantageDetailFragment } from "./AllowanceDetail.generated";

export interface AdvantageSummaryProps {
  edge: AdvantageDetailFragment;
  ended: boolean;
}

/** What is left, in whole percent; a total of 0 counts as 1. */
export const percentLeft = (consumed: number | null, total: number | null): number =>
  Math.round(100 - ((consumed ?? 0) / (total || 1)) * 100);
