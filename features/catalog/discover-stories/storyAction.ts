import { safeUrl } from "../../../core/links/safeUrl";

type StoryAction = { kind: "screen"; path: string } | { kind: "page"; address: string };

/** Where the button of a story leads: a screen of the application, another site, or nowhere. */
export const storyAction = (
  address: string | null | undefined,
  appOrigin: string,
): StoryAction | undefined => {
  const href = address && URL.canParse(address) ? safeUrl(address) : undefined;
  if (!href) return undefined;
  const { origin, pathname, search, hash } = new URL(href);
  if (origin !== new URL(appOrigin).origin) return { kind: "page", address: href };
  const path = pathname.replace(/^\/{2,}/, "/") + search + hash;
  return { kind: "screen", path: path === "/" ? "/home" : path };
};
