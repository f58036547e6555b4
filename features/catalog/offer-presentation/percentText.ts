import { formatPercent } from "../../../core/money/numberFormat";

/** A discount in whole percent. Less than one is nothing to boast of, and so has no sign. */
export const percentText = (percent: number, language: string) =>
  formatPercent(-Math.abs(Math.floor(percent)), language);
