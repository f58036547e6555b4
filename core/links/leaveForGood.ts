import { loadPage } from "./loadPage";

/**
 * Loads a page and lets nobody see this one again: browsers keep a left page as it was, and Back
 * would show what it held of the person.
 */
export const leaveForGood = (path: string) => {
  window.addEventListener("pagehide", () => {
    document.documentElement.hidden = true;
  });
  window.addEventListener("pageshow", ({ persisted }) => {
    if (persisted) window.location.reload();
  });
  loadPage(path);
};
