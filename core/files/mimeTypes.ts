const office = "application/vnd.openxmlformats-officedocument";

export const MimeType = {
  PDF: "application/pdf",
  XLS: "application/vnd.ms-excel",
  XLSX: `${office}.spreadsheetml.sheet`,
  DOC: "application/msword",
  DOCX: `${office}.wordprocessingml.document`,
  CSV: "text/csv",
  PNG: "image/png",
  JPEG: "image/jpeg",
  MOV: "video/quicktime",
} as const;
export type MimeType = (typeof MimeType)[keyof typeof MimeType];

/** For the `accept` of a file input. */
export const toAcceptAttribute = (types: readonly MimeType[]): string => types.join(", ");

/** A test of whether a type is one of these. */
export const matchesMimeType =
  (types: readonly MimeType[]) =>
  (type: string): boolean =>
    types.some((known) => known === type);
