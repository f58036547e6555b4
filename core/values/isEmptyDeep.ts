/** Whether a value holds nothing: no text but spaces, no item or member that isn't empty itself. */
export const isEmptyDeep = (value: unknown): boolean => {
  if (value === undefined || value === null) return true;
  if (typeof value === "string") return /^ *$/.test(value);
  return typeof value === "object" && Object.values(value).every(isEmptyDeep);
};
