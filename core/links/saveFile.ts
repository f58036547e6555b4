import { safeUrl } from "./safeUrl";

/** Saves a file from an address that gives it for keeping; the page stays where it is. */
export const saveFile = (address: string): void => {
  const href = safeUrl(address);
  if (!href) return;
  const link = Object.assign(document.createElement("a"), { href, download: "" });
  document.body.append(link);
  link.click();
  link.remove();
};
