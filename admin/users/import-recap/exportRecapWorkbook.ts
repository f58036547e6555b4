/*
 * Turns tables into one .xlsx file and hands it to the browser as a download. Titles become valid
 * sheet names first, then each table becomes a bold header row followed by its typed cells.
 */
import { downloadFile } from "../../../core/files/downloadFile";

export interface Worksheet {
  title: string;
  headers: string[];
  rows: unknown[][];
}

/**
 * Excel takes no sheet name longer than 31 characters.
 */
const longestName = 31;

/** Names that a spreadsheet takes: short, without its own signs, each once. */
export const sheetNames = (titles: readonly string[]): string[] => {
  const names: string[] = [];
  for (const title of titles) {
    const plain = title.replaceAll(/[\\/?*[\]:]/g, " ");
    let name = plain.slice(0, longestName);
    // Compared without case, as Excel does. A second "Errors" becomes "Errors (2)"; a long title
    // is cut to 27 characters so that " (2)" ends it at 31.
    for (let n = 2; names.some((one) => one.toLowerCase() === name.toLowerCase()); n += 1)
      name = `${plain.slice(0, longestName - 4)} (${n})`;
    names.push(name);
  }
  return names;
};

const textOf = (value: unknown) => (typeof value === "string" ? value : JSON.stringify(value));

/** A text stays one, whatever it begins with. */
const toCell = (value: unknown) => {
  if (value === null || value === undefined || value === "") return null;
  // Comes after the test for empty values, which lets 0 through as a number.
  if (typeof value === "number") return { value, type: Number };
  return { value: textOf(value), type: String };
};

/** Saves tables as one spreadsheet. */
export const exportRecapWorkbook = async (
  fileName: string,
  worksheets: readonly Worksheet[],
): Promise<void> => {
  // Loaded on the first download, so the page doesn't carry the library from the start.
  const { default: writeXlsxFile } = await import("write-excel-file/browser");
  const names = sheetNames(worksheets.map(({ title }) => title));
  const sheets = worksheets.map(({ headers, rows }, index) => ({
    sheet: names[index] ?? "",
    data: [
      headers.map((value) => ({ value, type: String, fontWeight: "bold" as const })),
      ...rows.map((row) => row.map(toCell)),
    ],
    columns: headers.map(() => ({ width: 15 })),
  }));
  downloadFile(await writeXlsxFile(sheets).toBlob(), { name: `${fileName}.xlsx` });
};
