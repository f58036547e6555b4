import dayjs, { type ConfigType } from "dayjs";
import "dayjs/locale/fr";
import customParseFormat from "dayjs/plugin/customParseFormat";
import localizedFormat from "dayjs/plugin/localizedFormat";
import relativeTime from "dayjs/plugin/relativeTime";
import type { Language } from "../i18n/languages";

dayjs.extend(customParseFormat);
dayjs.extend(localizedFormat);
dayjs.extend(relativeTime);

export type DateValue = ConfigType;

export const setDateLocale = (language: Language) => void dayjs.locale(language);

export const formatDate = (date: DateValue, format: string) => dayjs(date).format(format);
export const formatFromNow = (date: DateValue, withSuffix = false) =>
  dayjs(date).fromNow(!withSuffix);
export const formatIsoDate = (date: DateValue) => formatDate(date, "YYYY-MM-DD");

export const addDays = (date: DateValue, n: number) => dayjs(date).add(n, "day").toDate();
export const subtractDays = (date: DateValue, n: number) => addDays(date, -n);
export const addYears = (date: DateValue, n: number) => dayjs(date).add(n, "year").toDate();
export const subtractYears = (date: DateValue, n: number) => addYears(date, -n);
export const startOfDay = (date: DateValue) => dayjs(date).startOf("day").toDate();
export const endOfDay = (date: DateValue) => dayjs(date).endOf("day").toDate();

export const diffInDays = (a: DateValue, b: DateValue) => dayjs(a).diff(b, "day");
export const diffInYears = (a: DateValue, b: DateValue) => dayjs(a).diff(b, "year");

export const isSameDay = (a: DateValue, b: DateValue) => dayjs(a).isSame(b, "day");
export const isPast = (date: DateValue) => dayjs(date).isBefore(dayjs());
export const isToday = (date: DateValue) => dayjs(date).isSame(dayjs(), "day");
export const isBefore = (a: DateValue, b: DateValue) => dayjs(a).isBefore(b);
export const isValidDate = (value: unknown): boolean =>
  Boolean(value) && dayjs(value as DateValue).isValid();

export const getYear = (date: DateValue) => dayjs(date).year();
export const toDate = (date: DateValue) => dayjs(date).toDate();

/** Strict: a half-typed or impossible date gives an invalid date, never a near one. */
export const parseDate = (text: string, format: string) => dayjs(text, format, true).toDate();

const typedDays = [/^(\d\d?)[./ -](\d\d?)[./ -](\d{4})$/, /^(\d\d)(\d\d)(\d{4})$/];

/**
 * A day as people type it: short or long, with any separator or none, in the language's order. A year
 * has four digits, so that a half-typed one isn't taken for another.
 */
export const parseTypedDay = (text: string) => {
  const parts =
    typedDays
      .map((pattern) => pattern.exec(text.trim()))
      .find(Boolean)
      ?.slice(1) ?? [];
  return parseDate(parts.map((part) => part.padStart(2, "0")).join("/"), "L");
};
