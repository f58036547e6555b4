import { useLocation, useRouteContext } from "@tanstack/react-router";
import { useEffect, useState } from "react";
import { askViewer } from "../../core/session/askViewer";

/** Whether the account is still deactivated: asked with each page, and when the person comes back to it. */
export const useIsSuspended = () => {
  const company = useRouteContext({ from: "__root__", select: (context) => context.company });
  const pathname = useLocation({ select: (location) => location.pathname });
  const [isSuspended, setIsSuspended] = useState(company?.viewerIsSuspended ?? true);

  useEffect(() => {
    const look = () => {
      askViewer().then(
        (viewer) => viewer?.company && setIsSuspended(viewer.company.viewerIsSuspended),
        // The next page asks again.
        () => undefined,
      );
    };
    look();
    window.addEventListener("focus", look);
    return () => window.removeEventListener("focus", look);
  }, [pathname]);

  return isSuspended;
};
