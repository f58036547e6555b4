const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null;

// After a reset or a removed row the form library also writes flags that say "unchanged".
const isChanged = (flags: unknown): boolean => {
  if (Array.isArray(flags)) return flags.length === 0 || flags.some(isChanged);
  return isRecord(flags) ? Object.values(flags).some(isChanged) : Boolean(flags);
};

/** The values that the person changed: lists whole, records by their changed members. */
export const pickDirtyValues = (flags: unknown, values: unknown): unknown => {
  if (!isRecord(flags) || Array.isArray(flags)) return values;
  return Object.fromEntries(
    Object.entries(flags)
      .filter(([, flag]) => isChanged(flag))
      .map(([key, flag]) => [
        key,
        pickDirtyValues(flag, isRecord(values) ? values[key] : undefined),
      ]),
  );
};

/** The flags of two moments in one: what was changed at either. */
export const joinFlags = (one: unknown, other: unknown): unknown => {
  if (!isRecord(one) || !isRecord(other) || Array.isArray(one) || Array.isArray(other))
    return isChanged(one) ? one : other;
  const keys = Object.keys({ ...one, ...other });
  return Object.fromEntries(keys.map((key) => [key, joinFlags(one[key], other[key])]));
};
