import { SetContextLink } from "@apollo/client/link/context";
import i18next from "i18next";
import { isAdminRequest } from "./userMode";

/** Adds headers to every request, read at the moment it is sent; one without a value is left out. */
const headerLink = (read: () => Record<string, string | null>) =>
  new SetContextLink(({ headers }) => ({
    headers: {
      ...headers,
      ...Object.fromEntries(Object.entries(read()).filter(([, value]) => value !== null)),
    },
  }));

export const viewerPositionLink = headerLink(() => ({
  "viewer-latitude": localStorage.getItem("userPosition:latitude"),
  "viewer-longitude": localStorage.getItem("userPosition:longitude"),
}));

export const adminModeLink = headerLink(() => ({ "admin-mode-enabled": String(isAdminRequest()) }));

export const acceptLanguageLink = headerLink(() => ({ "Accept-Language": i18next.language }));
