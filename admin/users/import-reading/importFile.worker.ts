/*
 * Reads an import file off the page's thread. One File comes in with each message, and one answer
 * goes out for it: a summary of titles and row count, or the error as text.
 */
import { titlesAt, toImportTable } from "../../../core/imports/importTable";
import { toInputHeaders, type ImportFileContent } from "../../../core/imports/inputHeaders";
import { readRows } from "../../../core/imports/readRows";

/**
 * The receiver tells the two shapes apart by whether "content" is there, so the error shape must
 * never carry that key.
 */
export type WorkerAnswer = { content: ImportFileContent } | { error: string };

const read = async (file: File): Promise<ImportFileContent> => {
  const rows = await readRows(file.name, await file.arrayBuffer());
  // A top of 0 means that the titles open the file; a top of 2 sets hasLinesAbove.
  const top = titlesAt(rows);
  const table = toImportTable(rows, top);
  return {
    inputHeaders: toInputHeaders(table),
    rowsNumber: table.rows.length,
    hasLinesAbove: top > 0,
  };
};

// Only the titles go back to the page: the people stay where the file is.
self.addEventListener("message", ({ data }: MessageEvent<File>) => {
  const answer = (message: WorkerAnswer) => self.postMessage(message, {});
  read(data).then(
    (content) => answer({ content }),
    (error: unknown) => answer({ error: String(error) }),
  );
});
