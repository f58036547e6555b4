import Papa from "papaparse";
import { readSheet } from "read-excel-file/universal";
import { keepLeadingZeros } from "./keepLeadingZeros";
import { separatorOf } from "./separatorOf";
import { unpackedSize } from "./unpackedSize";

export type CellValue = string | number | boolean | null | undefined;

const megabyte = 1024 * 1024;
export const largestImport = 20 * megabyte;
const largestUnpacked = 300 * megabyte;

/** Programs save CSV files in UTF-8, in marked UTF-16 or in the alphabet of the machine. */
const decode = (bytes: ArrayBuffer): string => {
  const [first, second] = new Uint8Array(bytes, 0, Math.min(2, bytes.byteLength));
  if (first === 0xff && second === 0xfe) return new TextDecoder("utf-16le").decode(bytes);
  if (first === 0xfe && second === 0xff) return new TextDecoder("utf-16be").decode(bytes);
  try {
    return new TextDecoder("utf-8", { fatal: true }).decode(bytes);
  } catch {
    // Read at once, Node.js takes it for Latin-1, and the œ and ’ of names become invisible signs.
    return new TextDecoder("windows-1252").decode(bytes, { stream: true });
  }
};

const readCsv = (bytes: ArrayBuffer): string[][] => {
  const content = decode(bytes);
  if (content.includes("\0")) throw new Error("This is no text");
  // Lines of files put together end in several ways: all would be one cell from the second way on.
  const text = content.replaceAll(/\r\n?/g, "\n");
  const { data, errors } = Papa.parse<string[]>(text, { delimiter: separatorOf(text) });
  // All that follows an open quote would be one cell.
  const broken = errors.find(({ code }) => code === "MissingQuotes");
  if (broken) throw new Error(broken.message);
  return data;
};

/** Exports guard what a spreadsheet would run with an apostrophe. */
const plain = (cell: string) => (/^'[=+\-@\t\r]/.test(cell) ? cell.slice(1) : cell);

const toCell = (cell: CellValue | Date): CellValue => {
  if (typeof cell === "string") return plain(cell);
  // The reader gives a sheet's day as midnight UTC: it is the same day everywhere.
  return cell instanceof Date ? cell.toISOString().slice(0, 10) : cell;
};

/** All rows of a CSV file or of the first sheet of a spreadsheet, as they stand. */
export const readRows = async (name: string, bytes: ArrayBuffer): Promise<CellValue[][]> => {
  if (bytes.byteLength > largestImport) throw new Error("The file is too large");
  const isCsv = name.split(".").at(-1)?.toLowerCase() === "csv";
  if (!isCsv && unpackedSize(bytes) > largestUnpacked) throw new Error("The file is too large");
  // The reader's own type also allows what only its schemas give.
  const rows = isCsv
    ? readCsv(bytes)
    : ((await readSheet(keepLeadingZeros(bytes))) as (CellValue | Date)[][]);
  return rows.map((row) => row.map(toCell));
};
