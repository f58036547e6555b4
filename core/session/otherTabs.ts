const key = "sessionChangedAt";

/** After signing in or out: the other tabs ask anew whose session it is. */
export const tellOtherTabs = () => localStorage.setItem(key, String(Date.now()));

interface TabWatcher {
  /** Another tab may have signed somebody in or out, also while this page was put aside. */
  onChange: () => void;
  /** The browser puts the page aside as it is. What it shows then is what Back brings first. */
  onPutAside: () => void;
}

export const watchOtherTabs = ({ onChange, onPutAside }: TabWatcher) => {
  const over = new AbortController();
  const { signal } = over;
  const whenKept = (then: () => void) => (event: PageTransitionEvent) => event.persisted && then();
  window.addEventListener("storage", (event) => event.key === key && onChange(), { signal });
  window.addEventListener("pagehide", whenKept(onPutAside), { signal });
  window.addEventListener("pageshow", whenKept(onChange), { signal });
  return () => over.abort();
};
