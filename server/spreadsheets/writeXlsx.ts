/*
 * Builds Excel files in memory, with one sheet or several, from the same layout: a bold row of
 * titles, then one line for each record.
 */
import writeExcelFile from "write-excel-file/node";
import { cellOf, type Column } from "./cells";

/**
 * Cells skip csvCell here: "=1+1" goes in as a text value, without an apostrophe.
 */
const rowsOf = <Row>(columns: Column<Row>[], rows: Row[]) => [
  columns.map(({ title }) => ({ value: title, fontWeight: "bold" as const })),
  ...rows.map((row) => columns.map((column) => ({ value: cellOf(column, row) }))),
];

export const writeXlsx = <Row>(columns: Column<Row>[], rows: Row[]): Promise<Buffer> =>
  writeExcelFile(rowsOf(columns, rows)).toBuffer();

/** One sheet of several; spreadsheets take names of up to 31 characters. */
export const sheetOf = <Row>(name: string, columns: Column<Row>[], rows: Row[]) => ({
  sheet: name,
  data: rowsOf(columns, rows),
});

export const writeSheets = (sheets: ReturnType<typeof sheetOf>[]): Promise<Buffer> =>
  writeExcelFile(sheets).toBuffer();
