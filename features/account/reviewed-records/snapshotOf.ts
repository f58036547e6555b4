/**
 * Tells whether a record has changed since a form was filled with it. A file's address is renewed
 * with each answer and says nothing.
 */
export const snapshotOf = (values: unknown): string =>
  JSON.stringify(values, (key, value: unknown) => (key === "src" ? undefined : value));
