import { loadPage } from "./loadPage";

let isLeavingAtOnce = false;

// Registered before any form can ask whether to leave.
window.addEventListener(
  "beforeunload",
  (event) => isLeavingAtOnce && event.stopImmediatePropagation(),
  { capture: true },
);

const hidePage = () => {
  document.documentElement.hidden = true;
};

/**
 * Loads a page and lets nobody see this one again: browsers keep a left page as it was, and Back
 * would show what it held of the person. `atOnce` hides it already and asks for no unsaved changes.
 */
export const leaveForGood = (path: string, { atOnce = false } = {}) => {
  isLeavingAtOnce = atOnce;
  if (atOnce) hidePage();
  window.addEventListener("pagehide", hidePage);
  window.addEventListener("pageshow", ({ persisted }) => {
    if (persisted) window.location.reload();
  });
  loadPage(path);
};
