import { followLink } from "./followLink";
import { safeUrl } from "./safeUrl";

/** Saves a file from an address that gives it for keeping; the page stays where it is. False: it may not be opened. */
export const saveFile = (address: string | null | undefined): boolean => {
  const href = safeUrl(address);
  if (!href) return false;
  followLink({ href, download: "" });
  return true;
};
