/** A calendar day or a moment, as they travel. A plain number is neither. */
const datePattern = /^\d{4}-\d\d-\d\d(T|$)/;

export const isDateText = (value: unknown): value is string =>
  typeof value === "string" && datePattern.test(value) && !Number.isNaN(Date.parse(value));

/** A declared value as it stands. */
export const valueText = (value: unknown): string => {
  if (value == null) return "";
  return typeof value === "string" ? value : JSON.stringify(value);
};

const isComment = ([key]: [string, unknown]) => Number(key === "comment");

/** What an employee declared with a paper, their comment last. */
export const declaredValues = (metadata: Record<string, unknown> | null): [string, unknown][] =>
  Object.entries(metadata ?? {})
    .filter(([key]) => key !== "rejectReason")
    .toSorted((one, other) => isComment(one) - isComment(other));
