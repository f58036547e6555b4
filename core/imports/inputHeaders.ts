import type { ImportTable } from "./importTable";
import { normalizeHeaderKey } from "./normalizeHeaderKey";
import type { CellValue } from "./readRows";

/** One column of an imported file. */
export interface InputHeader {
  label: string;
  /** The label's key, by which mappings and the upload name the column. */
  value: string;
  /** What its first two people have in it. */
  sampleValues: CellValue[];
}

export interface ImportFileContent {
  inputHeaders: InputHeader[];
  /** How many people the file holds. */
  rowsNumber: number;
  /** The titles aren't in the first line, where an import looks for them. */
  hasLinesAbove: boolean;
}

const labelOf = (title: CellValue, column: number) =>
  title === undefined || title === null || title === "" ? `Colonne ${column + 1}` : String(title);

const samplesOf = ({ rows }: ImportTable, column: number) => {
  const samples: CellValue[] = [];
  for (const { cells } of rows) {
    if (cells[column]) samples.push(cells[column]);
    if (samples.length === 2) break;
  }
  return samples;
};

export const toInputHeaders = (table: ImportTable): InputHeader[] =>
  Array.from(table.titles, (title, column) => {
    const label = labelOf(title, column);
    return {
      label,
      value: normalizeHeaderKey(label),
      sampleValues: samplesOf(table, column),
    };
  });
