import { ApiError } from "../errors";

/** How a list's filter and sorter names are read from a record, where it does not hold them itself. */
export type Fields<Row> = Record<string, (row: Row) => unknown>;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && !Array.isArray(value) && !(value instanceof Date);

export { isRecord };

/** The value of a field. Leaving out a condition would answer rows nobody asked for, so it fails. */
export const readField = <Row>(row: Row, name: string, fields: Fields<Row> = {}): unknown => {
  const read = Object.hasOwn(fields, name) ? fields[name] : undefined;
  if (read) return read(row);
  if (isRecord(row) && name in row) return row[name];
  throw new ApiError("not-implemented", `Lists cannot be filtered or sorted by "${name}" yet`);
};
