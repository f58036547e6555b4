import { downloadFile } from "./downloadFile";

interface Download {
  blob: BlobPart;
  /** Without its extension. */
  fileName: string;
  /** Without the dot. */
  extension: string;
}

/** Saves content of any kind as a file. */
export const downloadBlob = ({ blob, fileName, extension }: Download): void =>
  downloadFile(new Blob([blob]), { name: `${fileName}.${extension}` });
