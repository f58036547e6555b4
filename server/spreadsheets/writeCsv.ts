import Papa from "papaparse";
import { cellOf, csvCell, type Column } from "./cells";

/** As French spreadsheets open it by a double click: semicolons, and a mark that says "UTF-8". */
export const writeCsv = <Row>(columns: Column<Row>[], rows: Row[]): string => {
  const fields = columns.map(({ title }) => csvCell(title));
  const data = rows.map((row) => columns.map((column) => csvCell(cellOf(column, row))));
  return `\uFEFF${Papa.unparse({ fields, data }, { delimiter: ";" })}`;
};
