/*
 * Sends each value through both writers and compares the CSV text and the sheet as read back. A
 * formula gets an apostrophe in CSV but none in a sheet, control characters vanish from both, and
 * a number stays a number only in the sheet.
 */
import { readSheet } from "read-excel-file/universal";
import { expect, test } from "vitest";
import { writeCsv } from "./writeCsv";
import { writeXlsx } from "./writeXlsx";

// A text cell of a spreadsheet is never run, and shows what stands in it.
test.each([
  ["=1+1", "'=1+1", "=1+1"],
  ["+33 6 12 34 56 78", "'+33 6 12 34 56 78", "+33 6 12 34 56 78"],
  ["\0=1+1", "'=1+1", "=1+1"],
  ["\u0001\0@SUM(A1)", "'@SUM(A1)", "@SUM(A1)"],
  ["Anne-Marie", "Anne-Marie", "Anne-Marie"],
  [-1234.5, "-1234,5", -1234.5],
])("%j is exported as %j, and to spreadsheets as %j", async (text, inCsv, inSheet) => {
  const columns = [{ title: "Text", value: (row: string | number) => row }];
  expect(writeCsv(columns, [text])).toBe(`\uFEFFText\r\n${inCsv}`);
  const file = await writeXlsx(columns, [text]);
  expect(await readSheet(new Uint8Array(file).buffer)).toEqual([["Text"], [inSheet]]);
});
