/** What a spreadsheet would run as a formula. */
const formula = /^[=+\-@\t\r]/;
/** Signs that nobody sees: before a formula they would hide it, and some programs refuse the file. */
// eslint-disable-next-line no-control-regex -- they are what must go
const invisible = /[\0-\u0008\v\f\u000E-\u001F]/g;

export interface Column<Row> {
  title: string;
  /** Numbers stay numbers, all else becomes text. */
  value: (row: Row) => unknown;
}

export const cellOf = <Row>({ value }: Column<Row>, row: Row): string | number => {
  const cell = value(row);
  if (typeof cell === "number") return cell;
  const text = typeof cell === "string" ? cell : cell == null ? "" : JSON.stringify(cell);
  return text.replaceAll(invisible, "");
};

/**
 * For files whose cells have no kinds: French spreadsheets know numbers by their comma, and a text stays
 * one. Imports take its apostrophe off again.
 */
export const csvCell = (cell: string | number) => {
  if (typeof cell === "number") return String(cell).replace(".", ",");
  return formula.test(cell) ? `'${cell}` : cell;
};
