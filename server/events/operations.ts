/*
 * Turns one operation of an access filter into a test on a person's value. `readOperation` picks a
 * comparison by type, which gives a difference, and an operator that judges that difference; lists
 * and text searches have paths of their own. The moment is fixed when the operation is read, so a
 * test that is kept does not move on with the clock.
 */
import dayjs, { type Dayjs, type ManipulateType } from "dayjs";
import { ApiError } from "../errors";
import { parisDay } from "../parisDay";
import { isRecord } from "../query/fields";
import { fold } from "../query/text";

export type Test = (value: unknown) => boolean;

export const invalid = (message: string) =>
  new ApiError("gathering-access/invalid-properties", message);

const units = new Set(["second", "minute", "hour", "day", "week", "month", "year"]);

/**
 * Null, booleans and objects are refused along with unreadable text, since `new Date(null)` would
 * otherwise pass for 1970.
 */
const momentOf = (value: unknown): number => {
  const time =
    typeof value === "string" || typeof value === "number" ? new Date(value).getTime() : Number.NaN;
  if (Number.isNaN(time)) throw invalid("Not a date");
  return time;
};

/** Below 0, 0 or above 0, as the value is less than what is wanted, equal or more. */
type Compare = (value: unknown, wanted: unknown) => number;

const numbers: Compare = (value, wanted) => Number(value) - Number(wanted);
/**
 * Texts have no order here. `NaN` makes `eq` and every greater or less test false, and `neq` true.
 */
const texts: Compare = (value, wanted) => (String(value) === String(wanted) ? 0 : Number.NaN);
/**
 * An unreadable value of a person gives `NaN`, while an unreadable wanted date throws.
 */
const dates: Compare = (value, wanted) => Date.parse(String(value)) - momentOf(wanted);

/** The value is the day of birth. Who was born on 29 February has a birthday on 1 March in other years. */
const ages =
  (today: string): Compare =>
  (since, wanted) => {
    const birthDate = String(since);
    const years = Number(today.slice(0, 4)) - Number(birthDate.slice(0, 4));
    // One year comes off while the birthday is still ahead. On 2024-03-10, someone born on
    // 1990-03-11 is 34 - 1 = 33, so a wanted 33 gives 0.
    return years - (today.slice(5) < birthDate.slice(5, 10) ? 1 : 0) - Number(wanted);
  };

/** The value is the day since when. How long that is counts in days, whatever the hour. */
const intervals =
  (today: Dayjs): Compare =>
  (since, wanted) => {
    if (!isRecord(wanted) || !units.has(String(wanted.unit)) || !Number.isInteger(wanted.value))
      throw invalid("Not an interval");
    // From 2024-01-10, an interval of 3 months is reached on 2024-04-10. On 2024-04-15 the
    // difference is above 0, so `gt` means that more than the interval has passed.
    const reached = dayjs(String(since)).add(Number(wanted.value), wanted.unit as ManipulateType);
    return today.diff(reached);
  };

const order: Record<string, (difference: number) => boolean> = {
  eq: (difference) => difference === 0,
  neq: (difference) => difference !== 0,
  gt: (difference) => difference > 0,
  gte: (difference) => difference >= 0,
  lt: (difference) => difference < 0,
  lte: (difference) => difference <= 0,
};

const words: Record<string, (text: string, wanted: string) => boolean> = {
  contains: (text, wanted) => text.includes(wanted),
  startsWith: (text, wanted) => text.startsWith(wanted),
  endsWith: (text, wanted) => text.endsWith(wanted),
};

const compareBy = (type: unknown, referenceDate: unknown, now: Date): Compare => {
  if (type === "interval" || type === "age") {
    // Without a `referenceDate`, `momentOf` throws, so ages and intervals must name one or say
    // "now".
    const day = parisDay(referenceDate === "now" ? now : new Date(momentOf(referenceDate)));
    return type === "age" ? ages(day) : intervals(dayjs(day));
  }
  if (type === "number") return numbers;
  if (type === "date" || type === "dateTime") return dates;
  if (["id", "string", "enum", "boolean"].includes(String(type))) return texts;
  throw invalid(`No operation "${String(type)}"`);
};

/** Reads one operation of an access filter, such as `{ type: "number", gte: 3 }`. */
export const readOperation = (input: unknown, now: Date): Test => {
  if (!isRecord(input)) throw invalid("Not an operation");
  const { type, referenceDate, ...rest } = input;
  // Keys set to undefined don't count as operations, but null does.
  const operators = Object.entries(rest).filter(([, wanted]) => wanted !== undefined);
  const [operator] = operators;
  if (!operator || operators.length > 1) throw invalid("You must set one operation per filter");
  const [name, wanted] = operator;
  const compare = compareBy(type, referenceDate, now);

  if (name === "isNull") return (value) => (value == null) === wanted;
  if (name === "in" || name === "notIn") {
    if (!Array.isArray(wanted)) throw invalid(`"${name}" takes a list`);
    // A missing value is in no list, so `notIn` accepts it. An empty list accepts nobody with `in`
    // and everybody with `notIn`.
    const isIn: Test = (value) => value != null && wanted.some((one) => compare(value, one) === 0);
    return name === "in" ? isIn : (value) => !isIn(value);
  }
  // `Object.hasOwn` keeps inherited names such as "toString" from passing as operators.
  const word = type === "string" && Object.hasOwn(words, name) ? words[name] : undefined;
  if (word) return (value) => typeof value === "string" && word(fold(value), fold(String(wanted)));
  const test = Object.hasOwn(order, name) ? order[name] : undefined;
  if (!test) throw invalid(`No operator "${name}"`);
  // A wrong value fails here, when the filter is stored, rather than for the first person.
  compare(now.toISOString(), wanted);
  // Missing values are settled before comparing; otherwise null would become 0 and pass "less than
  // 3".
  return (value) => (value == null ? name === "neq" : test(compare(value, wanted)));
};
