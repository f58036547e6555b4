import i18next from "i18next";
import { numberFormat } from "../../../core/money/numberFormat";

/** A calendar day or a moment, as they travel. A plain number is neither. */
const datePattern = /^\d{4}-\d\d-\d\d(T|$)/;

export const isDateText = (value: unknown): value is string =>
  typeof value === "string" && datePattern.test(value) && !Number.isNaN(Date.parse(value));

/** Years are declared as numbers, too. */
const isYear = (value: number) => Number.isInteger(value) && value >= 1900 && value < 2100;

/** A declared value as people read it. */
export const valueText = (value: unknown): string => {
  if (value == null) return "";
  if (typeof value === "number")
    return numberFormat(i18next.language, {
      useGrouping: !isYear(value),
      maximumFractionDigits: 2,
    }).format(value);
  return typeof value === "string" ? value : JSON.stringify(value);
};

const isComment = ([key]: [string, unknown]) => Number(key === "comment");

/** What an employee declared with a paper, their comment last. */
export const declaredValues = (metadata: Record<string, unknown> | null): [string, unknown][] =>
  Object.entries(metadata ?? {})
    .filter(([key]) => key !== "rejectReason")
    .toSorted((one, other) => isComment(one) - isComment(other));
