import i18next from "i18next";

interface DistanceOptions {
  format?: string;
  addSuffix?: boolean;
  /** Above 0 for a moment still to come. */
  comparison?: number;
}

/** A span of time in our own words, for the date library's tokens such as "xMinutes". */
export const formatDistanceLocale = (
  token: string,
  count: number,
  { format = "default", addSuffix = false, comparison = 0 }: DistanceOptions = {},
): string => {
  const texts = `common:dates.tokens.distances.${format}`;
  const value = i18next.t(`${texts}.${token}`, token === "halfAMinute" ? {} : { count });
  if (!addSuffix) return value;
  return i18next.t(`${texts}.${comparison > 0 ? "in" : "ago"}`, { value });
};
