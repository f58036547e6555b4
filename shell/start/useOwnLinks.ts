import { useRouter } from "@tanstack/react-router";
import { useEffect } from "react";
import { ownPath } from "../../core/links/ownPath";

/** Links to Plenvo's pages stay in the phone app: in the phone's browser nobody is signed in. */
export const useOwnLinks = () => {
  const { history } = useRouter();
  useEffect(() => {
    const follow = (event: MouseEvent) => {
      const link = event.target instanceof Element && event.target.closest("a");
      if (!link || event.defaultPrevented || link.hasAttribute("download")) return;
      const path = ownPath(link.href);
      const isLeaving = link.target || link.origin !== window.location.origin;
      if (!path || !isLeaving) return;
      event.preventDefault();
      history.push(path);
    };
    document.addEventListener("click", follow);
    return () => document.removeEventListener("click", follow);
  }, [history]);
};
