import { numberFormat } from "../money/numberFormat";

const prefixes = ["K", "M", "G", "T", "P", "E", "Z", "Y"];

/** "1.2 KB", in French "1,2 Ko". */
export const formatFileSize = (bytes: number, language: string, decimals = 1): string => {
  const byte = language === "fr" ? "o" : "B";
  if (Math.abs(bytes) < 1000) return `${bytes} ${byte}`;
  let value = bytes / 1000;
  let unit = 0;
  // The rounded value decides: 999,999 bytes are 1.0 MB, not 1000.0 KB.
  while (Math.abs(Number(value.toFixed(decimals))) >= 1000 && unit < prefixes.length - 1) {
    value /= 1000;
    unit += 1;
  }
  const number = numberFormat(language, {
    minimumFractionDigits: decimals,
    maximumFractionDigits: decimals,
  }).format(value);
  return `${number} ${prefixes[unit]}${byte}`;
};
