/** The address when it may be opened: http and https only, whatever its letter case or spaces. */
export const safeUrl = (address: string | null | undefined): string | undefined => {
  if (!address || !URL.canParse(address, window.location.href)) return undefined;
  const url = new URL(address, window.location.href);
  return url.protocol === "https:" || url.protocol === "http:" ? url.href : undefined;
};

/** The same for files that this page itself made, which have a blob address. */
export const safeFileUrl = (address: string | null | undefined): string | undefined =>
  address?.startsWith(`blob:${window.location.origin}/`) ? address : safeUrl(address);
