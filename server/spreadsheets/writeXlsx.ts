import writeExcelFile from "write-excel-file/node";
import { cellOf, textCell, type Column } from "./cells";

export const writeXlsx = <Row>(columns: Column<Row>[], rows: Row[]): Promise<Buffer> =>
  writeExcelFile([
    columns.map(({ title }) => ({ value: textCell(title), fontWeight: "bold" as const })),
    ...rows.map((row) => columns.map((column) => ({ value: cellOf(column, row) }))),
  ]).toBuffer();
