/*
 * Gives components a reader that gets a file's titles from a worker started for that one file. The
 * reader is a single module-level object, so it is the same reference on each render.
 */
import { bestMatch } from "../../../core/imports/bestMatch";
import type { ImportFileContent } from "../../../core/imports/inputHeaders";
import type { WorkerAnswer } from "./importFile.worker";

/** Reads a file beside the page, which goes on answering however long the file is. */
const getInputHeadersFromFile = (file: File): Promise<ImportFileContent> => {
  const worker = new Worker(new URL("./importFile.worker.ts", import.meta.url), { type: "module" });
  const answer = new Promise<ImportFileContent>((resolve, reject) => {
    worker.addEventListener("message", ({ data }: MessageEvent<WorkerAnswer>) =>
      "content" in data ? resolve(data.content) : reject(new Error(data.error)),
    );
    // Covers a worker that breaks before it can answer, such as a script that fails to load;
    // otherwise the promise would stay pending.
    worker.addEventListener("error", ({ message }) => reject(new Error(message)));
    worker.postMessage(file, []);
  });
  // Runs after success and failure alike, so the worker ends with its file.
  return answer.finally(() => worker.terminate());
};

const reader = { getInputHeadersFromFile, bestMatch };

export const useImportFileReader = () => reader;
