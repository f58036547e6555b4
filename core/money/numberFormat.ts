const formats = new Map<string, Intl.NumberFormat>();

/** Making a format costs far more than using it, and a list of prices needs the same one each time. */
export const numberFormat = (language: string, options: Intl.NumberFormatOptions = {}) => {
  const key = `${language} ${JSON.stringify(options)}`;
  const known = formats.get(key) ?? new Intl.NumberFormat(language, options);
  formats.set(key, known);
  return known;
};

/** 15.52 is "15.52%", in French "15,52 %". Two decimals at most. */
export const formatPercent = (percent: number, language: string) =>
  // The sum makes a negative zero a plain one.
  numberFormat(language, { style: "percent", maximumFractionDigits: 2 }).format(percent / 100 + 0);
