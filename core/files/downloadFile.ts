import { followLink } from "../links/followLink";

/** Saves content that the application holds as a file of that name. */
export const downloadFile = (blob: Blob, { name }: { name: string }): void => {
  const href = URL.createObjectURL(blob);
  followLink({ href, download: name });
  // The browser still reads the address after the click.
  setTimeout(() => URL.revokeObjectURL(href), 60_000);
};
