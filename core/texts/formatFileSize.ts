const decimalUnits = ["KB", "MB", "GB", "TB", "PB", "EB", "ZB", "YB"];
const binaryUnits = ["KiB", "MiB", "GiB", "TiB", "PiB", "EiB", "ZiB", "YiB"];

/** Units of 1024 bytes, or of 1000 when decimal ones are asked for. */
export const formatFileSize = (bytes: number, decimal = false, decimals = 1): string => {
  const step = decimal ? 1000 : 1024;
  if (Math.abs(bytes) < step) return `${bytes} B`;
  const units = decimal ? decimalUnits : binaryUnits;
  let value = bytes / step;
  let unit = 0;
  // The rounded value decides: 999,999 bytes are 1.0 MB, not 1000.0 KB.
  while (Math.abs(Number(value.toFixed(decimals))) >= step && unit < units.length - 1) {
    value /= step;
    unit += 1;
  }
  return `${value.toFixed(decimals)} ${units[unit]}`;
};
