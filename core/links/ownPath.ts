import { isMobileNative } from "../platform/isMobileNative";
import { env } from "../settings/env";

const parse = (address: string | null | undefined): URL | undefined =>
  address && URL.canParse(address, window.location.origin)
    ? new URL(address, window.location.origin)
    : undefined;

// A path that begins with two slashes would be read as another host.
const pathOf = ({ pathname, search, hash }: URL) =>
  `/${pathname.replace(/^[/\\]+/, "")}${search}${hash}`;

// The phone app has an origin of its own, but the website's pages are also its pages.
const isOwnOrigin = (origin: string) =>
  origin === window.location.origin ||
  (isMobileNative() && origin === new URL(env.APP_APP_URL).origin);

/**
 * The path of an address from outside, when it names a page of this application: a path, or a full
 * address of our own origin. The browser's own reading decides, whatever tricks the text plays.
 */
export const ownPath = (address: string | null | undefined): string | undefined => {
  const url = /^\/|^https?:\/\//i.test(address ?? "") ? parse(address) : undefined;
  return url && isOwnOrigin(url.origin) ? pathOf(url) : undefined;
};

/** Where an address leads when only its path, query and fragment count, never its host. */
export const pathWithoutHost = (address: string): string => {
  const url = parse(address);
  return url ? pathOf(url) : "/";
};

/** The web address when it leads to one of these origins. */
export const addressWithin = (
  origins: readonly string[],
  address: string | null | undefined,
): string | undefined => {
  const url = address && URL.canParse(address) ? new URL(address) : undefined;
  const isWeb = url?.protocol === "https:" || url?.protocol === "http:";
  return isWeb && origins.includes(url.origin) ? url.href : undefined;
};
