import { matchesMimeType, MimeType } from "../../../core/files/mimeTypes";

const extensions = {
  [MimeType.PDF]: ".pdf",
  [MimeType.XLS]: ".xls",
  [MimeType.XLSX]: ".xlsx",
  [MimeType.DOC]: ".doc",
  [MimeType.DOCX]: ".docx",
  [MimeType.CSV]: ".csv",
} as const;

export const documentImportFileTypes = Object.keys(extensions) as (keyof typeof extensions)[];
export const allowedExtensions = Object.values(extensions).join(", ");

/** In bytes: a document stays below it. */
const documentImportMaxSize = 10_000_000;

const isDocument = matchesMimeType(documentImportFileTypes);

/** Why a file can't be imported, by its size first. */
export const refusalOf = ({ size, type }: File): "fileSize" | "fileType" | undefined => {
  if (size >= documentImportMaxSize) return "fileSize";
  return isDocument(type) ? undefined : "fileType";
};
