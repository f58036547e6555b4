import { useEffect, useEffectEvent } from "react";

/** Runs whenever the person comes back to the page from another tab or application. */
export const useOnReturn = (act: () => void) => {
  const onReturn = useEffectEvent(act);
  useEffect(() => {
    const look = () => {
      if (document.visibilityState === "visible") onReturn();
    };
    document.addEventListener("visibilitychange", look);
    return () => document.removeEventListener("visibilitychange", look);
  }, []);
};
