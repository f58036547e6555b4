import { numberFormat } from "../../../core/money/numberFormat";
import type { NumberKind } from "./readNumber";

/** A number as a field shows it, in a way that reads back as the same number. */
export const writeNumber = (
  value: number | null,
  kind: NumberKind,
  language: string,
  useGrouping = false,
): string =>
  value === null || Number.isNaN(value)
    ? ""
    : numberFormat(language, {
        useGrouping,
        minimumFractionDigits: kind === "money" && value % 1 ? 2 : 0,
        maximumFractionDigits: kind === "money" ? 2 : 20,
      }).format(value);
