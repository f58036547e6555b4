import { followLink } from "../links/followLink";

interface Download {
  blob: BlobPart;
  /** Without its extension. */
  fileName: string;
  /** Without the dot. */
  extension: string;
}

/** Saves content that the application holds as a file of that name. */
export const downloadBlob = ({ blob, fileName, extension }: Download): void => {
  const href = URL.createObjectURL(new Blob([blob]));
  followLink({ href, download: `${fileName}.${extension}` });
  // The browser still reads the address after the click.
  setTimeout(() => URL.revokeObjectURL(href), 60_000);
};
