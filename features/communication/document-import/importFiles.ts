import { graphqlErrorsOf } from "../../../core/errors/graphqlErrors";
import { RestError } from "../../../core/rest/rest";
import { refusalOf } from "./importableFiles";

/** One chosen file and what has become of it. */
export interface ImportedFile<Upload = unknown, Document = unknown> {
  file: File;
  /** A file is refused for what it is; an import that failed may be tried again. */
  error?: "fileSize" | "fileType" | "failed" | undefined;
  upload?: Upload;
  document?: Document;
}

const isSameFile = (one: File, other: File) =>
  one.name === other.name && one.size === other.size && one.lastModified === other.lastModified;

/** What becomes of the chosen files. One that is chosen once more goes on from where it stopped. */
export const toImport = <Upload, Document>(
  files: readonly File[],
  known: readonly ImportedFile<Upload, Document>[],
): ImportedFile<Upload, Document>[] =>
  files.map(
    (file) =>
      known.find((entry) => isSameFile(entry.file, file)) ?? { file, error: refusalOf(file) },
  );

/** Still to be imported, for the first time or once more. */
export const isWaiting = ({ error, document }: ImportedFile): boolean =>
  !document && (!error || error === "failed");

const refusals: Partial<Record<string, ImportedFile["error"]>> = {
  "validation-error": "fileType",
  "file/payload-too-large": "fileSize",
};

const reasonOf = (error: unknown): ImportedFile["error"] => {
  const code =
    error instanceof RestError ? error.body.code : graphqlErrorsOf(error)[0]?.extensions?.code;
  return refusals[code ?? ""] ?? "failed";
};

interface Steps<Upload, Document> {
  upload: (file: File) => Promise<Upload>;
  create: (upload: Upload) => Promise<Document>;
  /** Called as soon as a file has ended, well or not. */
  onEnd: (index: number, result: ImportedFile<Upload, Document>) => void;
}

/** Browsers send no more than this to one server at a time; the others would only wait inside them. */
const atOnce = 6;

/**
 * Imports the waiting files. Each goes its own way: one that fails holds no other back, and when it
 * is tried again it goes on from where it stopped, so that nothing is stored twice.
 */
export const importFiles = async <Upload, Document>(
  files: readonly ImportedFile<Upload, Document>[],
  { upload, create, onEnd }: Steps<Upload, Document>,
): Promise<void> => {
  // One queue for all: each takes the next file.
  const waiting = files
    .map((entry, index) => ({ ...entry, index }))
    .filter(isWaiting)
    .values();
  const work = async () => {
    for (const { index, file, upload: known } of waiting) {
      let stored = known;
      try {
        stored ??= await upload(file);
        onEnd(index, { file, upload: stored, document: await create(stored) });
      } catch (error) {
        onEnd(index, { file, ...(stored && { upload: stored }), error: reasonOf(error) });
      }
    }
  };
  await Promise.all(Array.from({ length: atOnce }, work));
};
