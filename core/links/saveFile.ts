import { followLink } from "./followLink";
import { safeUrl } from "./safeUrl";

/** Saves a file from an address that gives it for keeping; the page stays where it is. */
export const saveFile = (address: string): void => {
  const href = safeUrl(address);
  if (href) followLink({ href, download: "" });
};
