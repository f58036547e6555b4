import { bestMatch } from "./bestMatch";
import type { CellValue } from "./readRows";

export interface ImportRow {
  /** Where it stands in the file, from 0. */
  index: number;
  cells: CellValue[];
}

export interface ImportTable {
  titles: CellValue[];
  rows: ImportRow[];
}

/** The keys under the titles of our own templates. */
const importTechnicalHeaderWords = ["firstname", "lastname", "email", "uid", "id"];

const isFilled = (cell: CellValue) => cell !== undefined && cell !== null && cell !== "";

const knownTitles = (row: CellValue[]) =>
  new Set(row.flatMap((cell) => (typeof cell === "string" && bestMatch(cell)?.match) || [])).size;

/**
 * Where the column titles stand: in the first line that isn't empty, unless lines with a single text,
 * such as the name of the sheet, come before a row of titles that we know.
 */
export const titlesAt = (rows: CellValue[][]): number => {
  const first = rows.slice(0, 10).findIndex((row) => row.filter(isFilled).length > 1);
  return first > 0 && knownTitles(rows[first] ?? []) > 1
    ? first
    : rows.findIndex((row) => row.some(isFilled));
};

/** Tells titles from people. Empty lines are nobody. An import takes the first line for the titles. */
export const toImportTable = (rows: CellValue[][], top = 0): ImportTable => {
  const titles = rows[top];
  if (!titles) throw new Error("No headers found in file");
  const isTechnical = ({ index, cells }: ImportRow) =>
    index === top + 1 && cells.some((cell) => importTechnicalHeaderWords.includes(String(cell)));
  return {
    titles,
    rows: rows
      .map((cells, index) => ({ index, cells }))
      .filter((row) => row.index > top && row.cells.some(isFilled) && !isTechnical(row)),
  };
};
