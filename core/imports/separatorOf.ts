import Papa from "papaparse";

// Of equals the first wins: commas stand inside texts more often than semicolons do.
const separators = [";", ",", "\t", "|"];

/** How many lines agree on a number of cells, and on which. */
const agreementOn = (text: string, delimiter: string) => {
  const { data } = Papa.parse<string[]>(text, { delimiter, preview: 50 });
  const lines = new Map<number, number>();
  for (const { length } of data) if (length > 1) lines.set(length, (lines.get(length) ?? 0) + 1);
  const [cells = 0, count = 0] = [...lines].toSorted((a, b) => b[1] - a[1] || b[0] - a[0])[0] ?? [];
  return { delimiter, cells, count };
};

/** What stands between the cells of a CSV file. Empty lines and headings have no say in it. */
export const separatorOf = (text: string): string => {
  const [best] = separators
    .map((separator) => agreementOn(text.trimStart(), separator))
    .toSorted((a, b) => b.count - a.count || b.cells - a.cells);
  return best?.count ? best.delimiter : ",";
};
