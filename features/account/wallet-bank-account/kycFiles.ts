import { MimeType, toAcceptAttribute } from "../../../core/files/mimeTypes";

export const kycAcceptedFileTypes = [
  { type: MimeType.PNG, extension: ".png" },
  { type: MimeType.JPEG, extension: ".jpg" },
  { type: MimeType.PDF, extension: ".pdf" },
] as const;
/** In bytes. */
const kycMinFileSize = 32_000;
const kycMaxFileSize = 7_000_000;
const kycMaxFileCount = 5;

export const kycFileRules = {
  accept: toAcceptAttribute(kycAcceptedFileTypes.map(({ type }) => type)),
  minSize: kycMinFileSize,
  maxSize: kycMaxFileSize,
  maxFileCount: kycMaxFileCount,
};
