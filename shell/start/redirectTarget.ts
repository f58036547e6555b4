import { decodeText } from "../../core/links/decodeText";
import { addressWithin, ownPath, pathWithoutHost } from "../../core/links/ownPath";

interface Surroundings {
  /** Of the phone app's addresses. */
  scheme?: string | undefined;
  /** Other places that a link may lead to. */
  origins: readonly string[];
}

/** Where a link through the application leads: one of its pages, or an outside place known to it. */
export const redirectTarget = (
  to: string | undefined,
  { scheme, origins }: Surroundings,
): { path: string } | { address: string } => {
  if (!to) return { path: "/" };
  const address = decodeText(to);
  if (scheme && address.startsWith(`${scheme}:`)) return { path: pathWithoutHost(address) };
  const path = ownPath(address);
  if (path) return { path };
  const outside = addressWithin(origins, address);
  return outside ? { address: outside } : { path: "/home" };
};
