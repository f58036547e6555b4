/*
 * Translates between stored criteria, which hold an operator and a list of values, and ranges with
 * an optional min and max. readRange and writeRange do this for numbers, durations and dates
 * alike, given the operator names of each. Dates are also turned from text and back around them.
 */
import { formatIsoDate, parseDate } from "../../../core/dates/dates";
import type { UserSegmentLeafCriteria } from "../user-segment-record/userSegmentCriteria";

/**
 * A missing end is open: with only a min of 3, there is no upper limit.
 */
export interface Range<Value> {
  min?: Value | undefined;
  max?: Value | undefined;
}

/** 0 bounds nothing. NaN stands for a text that is no number: it is held, and the form refused. */
export const isBound = <Value>(value: Value | null | undefined): value is Value =>
  Boolean(value) || Number.isNaN(value);

interface Operators {
  atLeast: string;
  atMost: string;
}

/**
 * BETWEEN with [3, 8] gives min 3 and max 8; the atLeast operator with [3] gives min 3 alone. An
 * operator outside these three gives undefined.
 */
const readRange = <Value>(
  { operator, value: [first, second] }: { operator: string; value: Value[] },
  { atLeast, atMost }: Operators,
): Range<Value> | undefined => {
  if (operator === "BETWEEN") return { min: first, max: second };
  if (operator === atLeast) return { min: first };
  return operator === atMost ? { max: first } : undefined;
};

/**
 * The ends that are bound decide the operator. A min of 0 with a max of 5 is written as atMost
 * with [5], and a range without a bound end gives undefined.
 */
const writeRange = <Value>({ min, max }: Range<Value>, { atLeast, atMost }: Operators) => {
  if (isBound(min) && isBound(max)) return { operator: "BETWEEN", value: [min, max] };
  if (isBound(min)) return { operator: atLeast, value: [min] };
  return isBound(max) ? { operator: atMost, value: [max] } : undefined;
};

const amounts = { atLeast: "GREATER_THAN_OR_EQUAL", atMost: "LESS_THAN_OR_EQUAL" };

/**
 * Numbers and durations share their operators, so only the type tells them apart; a leaf of the
 * other type reads as undefined.
 */
const amountRange = (type: "number" | "duration") => ({
  read: (leaf: UserSegmentLeafCriteria) =>
    leaf.type === type ? readRange(leaf, amounts) : undefined,
  write: (range: Range<number>, field: string): UserSegmentLeafCriteria | undefined => {
    const written = writeRange(range, amounts);
    return written && { type, field, ...written };
  },
});

export const numberRange = amountRange("number");
export const durationRange = amountRange("duration");

export const readDay = (text: string | undefined) =>
  text ? parseDate(text, "YYYY-MM-DD") : undefined;
export const writeDay = (day: Date | undefined) => day && formatIsoDate(day);

const days = { atLeast: "AFTER_OR_EQUAL", atMost: "BEFORE_OR_EQUAL" };

export const dateRange = {
  read: (leaf: UserSegmentLeafCriteria): Range<Date> | undefined => {
    const range = leaf.type === "date" ? readRange(leaf, days) : undefined;
    return range && { min: readDay(range.min), max: readDay(range.max) };
  },
  write: ({ min, max }: Range<Date>, field: string): UserSegmentLeafCriteria | undefined => {
    // The days become text first, so that the range is written with the form the leaf stores.
    const written = writeRange({ min: writeDay(min), max: writeDay(max) }, days);
    return written && { type: "date", field, ...written };
  },
};
