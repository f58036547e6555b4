const key = "sessionChangedAt";

/** After signing in or out: the other tabs ask anew whose session it is. */
export const tellOtherTabs = () => localStorage.setItem(key, String(Date.now()));

/** Calls back when another tab has signed somebody in or out, also while this page was put aside. */
export const watchOtherTabs = (onChange: () => void) => {
  const hear = (event: StorageEvent) => event.key === key && onChange();
  const comeBack = ({ persisted }: PageTransitionEvent) => persisted && onChange();
  window.addEventListener("storage", hear);
  window.addEventListener("pageshow", comeBack);
  return () => {
    window.removeEventListener("storage", hear);
    window.removeEventListener("pageshow", comeBack);
  };
};
