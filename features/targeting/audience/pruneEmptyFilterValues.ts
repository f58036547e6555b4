const isPlainObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && !Array.isArray(value) && !(value instanceof Date);

/** Numbers and booleans always say something, 0 and false too. */
export const isEmptyFilterValue = (value: unknown): boolean => {
  if (value === undefined || value === null) return true;
  if (typeof value === "string") return value.trim() === "";
  if (Array.isArray(value)) return value.every(isEmptyFilterValue);
  return isPlainObject(value) && Object.values(value).every(isEmptyFilterValue);
};

const prune = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.filter((item) => !isEmptyFilterValue(item));
  return isPlainObject(value) ? pruneEmptyFilterValues(value) : value;
};

/** A filter without the conditions that say nothing; what a list holds stays whole. */
export const pruneEmptyFilterValues = <Filter extends object>(filter: Filter): Filter =>
  Object.fromEntries(
    Object.entries(filter)
      .filter(([, value]) => !isEmptyFilterValue(value))
      .map(([name, value]) => [name, prune(value)]),
  ) as Filter;
