/** A calendar day or a moment, as they travel. A plain number is neither. */
const datePattern = /^\d{4}-\d\d-\d\d(T|$)/;

export const isDateText = (value: unknown): value is string =>
  typeof value === "string" && datePattern.test(value) && !Number.isNaN(Date.parse(value));

/** What an employee declared with a paper, their comment last. */
export const declaredValues = (metadata: Record<string, unknown> | null): [string, unknown][] => {
  const { rejectReason: _reason, comment, ...values } = metadata ?? {};
  return [
    ...Object.entries(values),
    ...(comment === undefined ? [] : [["comment", comment] satisfies [string, unknown]]),
  ];
};
