import { ApiError } from "../errors";
import { parisDay } from "../parisDay";
import { isRecord, readField, type Fields } from "./fields";
import { fold, textMatches } from "./text";

type Condition = Record<string, unknown>;

const listOf = (value: unknown): unknown[] =>
  Array.isArray(value) ? value : value == null ? [] : [value];

/** Moments and days compare as times, whatever their form; other texts as the number that they write. */
const amount = (value: unknown): number => {
  if (typeof value === "number") return value;
  if (value instanceof Date) return value.getTime();
  const text = String(value);
  return /^\d{4}-\d\d/.test(text) ? Date.parse(text) : Number(text || Number.NaN);
};

const day = 24 * 60 * 60 * 1000;

const compare = (test: (a: number, b: number) => boolean) => (value: unknown, bound: unknown) =>
  value != null && test(amount(value), amount(bound));
const atLeast = compare((a, b) => a >= b);
const atMost = compare((a, b) => a <= b);

const isDay = (bound: unknown) =>
  (bound instanceof Date || /^\d{4}-\d\d/.test(String(bound))) && amount(bound) % day === 0;

/** A bound at midnight UTC is a calendar day: moments go by the day on which they fall in Paris. */
const byDay =
  (test: typeof atLeast): typeof atLeast =>
  (value, bound) =>
    test(value != null && isDay(bound) ? parisDay(new Date(amount(value))) : value, bound);

const anyIn = (value: unknown, wanted: unknown) =>
  listOf(value).some((item) => listOf(wanted).includes(item));

/** The words with which the schema's filters say what a value must be. */
const operators: Record<string, (value: unknown, wanted: unknown) => boolean> = {
  is: (value, wanted) => (value ?? null) === wanted,
  isNot: (value, wanted) => (value ?? null) !== wanted,
  in: anyIn,
  notIn: (value, wanted) => !anyIn(value, wanted),
  include: anyIn,
  exclude: (value, wanted) => !anyIn(value, isRecord(wanted) ? wanted.values : wanted),
  contains: (value, wanted) =>
    listOf(value).some((text) => fold(String(text)).includes(fold(String(wanted)))),
  search: (value, wanted) => textMatches(listOf(value), String(wanted)),
  gt: compare((a, b) => a > b),
  gte: byDay(atLeast),
  min: atLeast,
  startsAt: atLeast,
  lt: compare((a, b) => a < b),
  lte: byDay(atMost),
  max: atMost,
  endsAt: atMost,
  isNull: (value, wanted) => (value == null) === wanted,
};

const nullable = new Set(["is", "isNot"]);

const valueMatches = (value: unknown, condition: Condition): boolean => {
  const { nulls, ...rest } = condition;
  if (value == null && nulls === "INCLUDED") return true;
  if (nulls === "ONLY") return value == null;
  if (value == null && nulls === "EXCLUDED") return false;
  return Object.entries(rest).every(([name, wanted]) => {
    if (wanted === undefined || (wanted === null && !nullable.has(name))) return true;
    const operator = Object.hasOwn(operators, name) ? operators[name] : undefined;
    if (operator) return operator(value, wanted);
    // A condition on a field of something that is not there, such as the parent of a top category.
    if (value == null && isRecord(wanted)) return valueMatches(null, wanted);
    throw new ApiError("not-implemented", `Lists cannot be filtered with "${name}" yet`);
  });
};

/** `[{ key: "site", in: [...] }, ...]`: conditions on values that are held by key. */
const keyedMatches = (values: unknown, conditions: Condition[]) =>
  conditions.every(({ key, ...condition }) =>
    valueMatches(isRecord(values) ? values[String(key)] : null, condition),
  );

const fieldMatches = (name: string, value: unknown, condition: unknown): boolean => {
  if (Array.isArray(condition)) {
    return condition.some((item) => isRecord(item) && "key" in item)
      ? keyedMatches(value, condition)
      : anyIn(value, condition);
  }
  if (isRecord(condition)) {
    if ("SOME" in condition || "NONE" in condition) return someMatch(listOf(value), condition);
    return isRecord(value) ? matches(value, condition) : valueMatches(value, condition);
  }
  return name === "search" || name === "fullNameOrEmail"
    ? textMatches(listOf(value), String(condition))
    : value === condition;
};

const someMatch = (rows: unknown[], { SOME, NONE }: Condition): boolean =>
  (!isRecord(SOME) || rows.some((row) => matches(row, SOME))) &&
  (!isRecord(NONE) || !rows.some((row) => matches(row, NONE)));

/**
 * Whether a record passes a filter of the schema. All conditions hold together; a condition
 * without a value is none. `fields` reads names that the record does not hold itself.
 */
export const matches = <Row>(
  row: Row,
  filter: object | null | undefined,
  fields: Fields<Row> = {},
): boolean =>
  Object.entries(filter ?? {}).every(([name, condition]) => {
    if (condition == null) return true;
    if (name === "AND") return listOf(condition).every((one) => matches(row, Object(one), fields));
    if (name === "OR") return listOf(condition).some((one) => matches(row, Object(one), fields));
    return fieldMatches(name, readField(row, name, fields), condition);
  });
