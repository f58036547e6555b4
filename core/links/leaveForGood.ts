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
 * Browsers keep a left page as it was, and Back would show what it held of the person: it comes back
 * hidden, and loads anew. The answered function ends that.
 */
export const beginAnewOnReturn = () => {
  const over = new AbortController();
  const { signal } = over;
  window.addEventListener("pagehide", hidePage, { signal });
  window.addEventListener("pageshow", ({ persisted }) => persisted && window.location.reload(), {
    signal,
  });
  return () => over.abort();
};

/**
 * Loads a page and lets nobody see this one again. `atOnce` hides it already and asks for no unsaved
 * changes.
 */
export const leaveForGood = (path: string, { atOnce = false } = {}) => {
  isLeavingAtOnce = atOnce;
  if (atOnce) hidePage();
  beginAnewOnReturn();
  loadPage(path);
};
