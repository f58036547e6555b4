import { followLink } from "./followLink";
import { safeFileUrl } from "./safeUrl";

/** Opens a web address or a file in a new tab that can't reach back. False: it may not be opened. */
export const openInNewTab = (address: string | null | undefined): boolean => {
  const href = safeFileUrl(address);
  if (!href) return false;
  followLink({ href, target: "_blank", rel: "noopener noreferrer" });
  return true;
};
