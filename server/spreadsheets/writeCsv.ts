import Papa from "papaparse";
import { cellOf, guarded, type Column } from "./cells";

/** As French spreadsheets open it by a double click: semicolons, and a mark that says "UTF-8". */
export const writeCsv = <Row>(columns: Column<Row>[], rows: Row[]): string => {
  const fields = columns.map(({ title }) => guarded(title));
  const data = rows.map((row) => columns.map((column) => guarded(cellOf(column, row))));
  return `\uFEFF${Papa.unparse({ fields, data }, { delimiter: ";" })}`;
};
