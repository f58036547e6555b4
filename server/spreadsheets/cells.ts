/** What a spreadsheet would run as a formula. */
const formula = /^[=+\-@\t\r]/;

/** A text that stays one in every spreadsheet; imports take the apostrophe off again. */
export const textCell = (text: string): string => (formula.test(text) ? `'${text}` : text);

export interface Column<Row> {
  title: string;
  /** Numbers stay numbers, all else becomes text. */
  value: (row: Row) => unknown;
}

export const cellOf = <Row>({ value }: Column<Row>, row: Row): string | number => {
  const cell = value(row);
  if (typeof cell === "number") return cell;
  return textCell(typeof cell === "string" ? cell : cell == null ? "" : JSON.stringify(cell));
};
