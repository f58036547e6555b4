import { diffInYears, getYear, isSameDay, subtractDays } from "../../../core/dates/dates";
import type { SubventionArgsFilter } from "../../../core/graphql/types.generated";

export interface PeriodRange {
  from: Date;
  to: Date;
}

/** An entry of a period select; without a range it bounds nothing. */
export interface PeriodOption {
  label: string;
  value: string;
  range?: PeriodRange;
}

/** This year and those before it, down to the one of the company's creation at least. */
export const yearsSince = (createdAt: Date, now: Date): string[] =>
  Array.from({ length: diffInYears(now, createdAt) + 2 }, (_, i) => String(getYear(now) - i));

interface PeriodTexts {
  start: string;
  lastMonth: string;
}

export const periodOptions = (
  createdAt: Date,
  now: Date,
  { start, lastMonth }: PeriodTexts,
): PeriodOption[] => [
  { label: start, value: "all" },
  { label: lastMonth, value: "last30", range: { from: subtractDays(now, 30), to: now } },
  ...yearsSince(createdAt, now).map((year) => ({
    label: year,
    value: year,
    range: { from: new Date(`${year}-01-01`), to: new Date(`${year}-12-31`) },
  })),
];

const matchesRange = ({ range }: PeriodOption, wanted: PeriodRange | undefined) =>
  wanted
    ? range !== undefined && isSameDay(range.from, wanted.from) && isSameDay(range.to, wanted.to)
    : range === undefined;

/** What a select shows before anything is chosen. */
export const defaultPeriod = (
  options: PeriodOption[],
  initialRange?: PeriodRange,
  selectedIndex = 0,
): PeriodOption | undefined =>
  (selectedIndex ? options[selectedIndex] : undefined) ??
  options.find((option) => matchesRange(option, initialRange)) ??
  options[0];

export interface TransactionPeriod {
  createdAt: { gte: Date; lte: Date };
}

export const transactionPeriodFilter = (
  choice: PeriodOption | undefined,
): TransactionPeriod | undefined =>
  choice?.range && { createdAt: { gte: choice.range.from, lte: choice.range.to } };

const started = { in: ["PUBLISHED", "COMPLETED"] } satisfies SubventionArgsFilter["state"];

/** Which allowances a choice counts. */
export const subventionScope = (choice: PeriodOption | undefined) => {
  if (choice?.range) return "period";
  return choice?.value === "PUBLISHED" ? "active" : "started";
};

/** Allowances belong to the period in which they begin. */
export const subventionPeriodFilter = (choice: PeriodOption | undefined): SubventionArgsFilter => {
  if (choice?.range)
    return { startsAt: { gte: choice.range.from, lte: choice.range.to }, state: started };
  return choice?.value === "PUBLISHED" ? { state: { is: "PUBLISHED" } } : { state: started };
};
