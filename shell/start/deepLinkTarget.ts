import { pathWithoutHost } from "../../core/links/ownPath";

/** The page that an address opened on the phone leads to; its scheme and host don't count. */
export const deepLinkTarget = (address: string): string | undefined => {
  if (!URL.canParse(address)) return undefined;
  const { pathname, search, hash } = new URL(address);
  if (!pathname && !search && !hash) return undefined;
  const target = pathWithoutHost(address);
  return target === "/" ? "/home" : target;
};
