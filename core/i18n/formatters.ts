import dayjs from "dayjs";
import i18next from "i18next";
import {
  endOfDay,
  formatDate,
  formatFromNow,
  isValidDate,
  setDateLocale,
  type DateValue,
} from "../dates/dates";
import { formatMoney, type Money } from "../money/money";
import { formatPercent } from "../money/numberFormat";
import type { Language } from "./languages";

interface Options {
  format?: string;
  withoutSuffix?: boolean;
}
type Formatter<Value> = (value: Value, language: string | undefined, options: Options) => string;

const date: Formatter<DateValue> = (value, language, { format = "L" }) => {
  if (!isValidDate(value)) return value as string;
  const current = dayjs.locale();
  if (language) setDateLocale(language as Language);
  const text = formatDate(value, format);
  dayjs.locale(current);
  return text;
};

const relativeDate: Formatter<DateValue> = (value, _language, { withoutSuffix = false }) =>
  isValidDate(value) ? formatFromNow(endOfDay(value), !withoutSuffix) : (value as string);

const currency: Formatter<number | Money> = (value, _language, { format }) =>
  formatMoney(value, i18next.language, format === "short" ? 0 : 2);

const percent: Formatter<number> = (value) => formatPercent(value, i18next.language);

/** Makes the formatters of our texts known to the text library. */
export const registerFormatters = () => {
  const formatter = i18next.services.formatter;
  formatter?.add("date", date);
  formatter?.add("date_relative", relativeDate);
  formatter?.add("currency", currency);
  formatter?.add("percent", percent);
};
