const units = ["byte", "kilobyte", "megabyte", "gigabyte"] as const;

/** "2.4 MB", in the given language. */
export const formatFileSize = (bytes: number, language: string): string => {
  const step = Math.min(Math.floor(Math.log10(Math.max(bytes, 1)) / 3), units.length - 1);
  return new Intl.NumberFormat(language, {
    style: "unit",
    unit: units[step],
    unitDisplay: step ? "short" : "long",
    maximumFractionDigits: step > 1 ? 1 : 0,
  }).format(bytes / 1000 ** step);
};
