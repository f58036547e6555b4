import { useEffect, useState } from "react";

const missingModule =
  /dynamically imported module|importing a module script failed|unable to preload css/i;

export const isMissingPart = (error: unknown) =>
  error instanceof Error && missingModule.test(error.message);

/**
 * Finds out why the page misses a part of itself. A release replaces the files of the one before: a
 * page that is still open loads anew, once, and a part that is missing then is gone. Without a
 * network, a reload would take away the page that is still there.
 */
export const useMissingPart = (error: unknown) => {
  const [reason, setReason] = useState<"gone" | "network">();
  const isMissing = isMissingPart(error);
  // The router marks its own reloads for a missing part in the same way.
  const mark = `tanstack_router_reload:${error instanceof Error ? error.message : ""}`;

  useEffect(() => {
    if (!isMissing) return;
    fetch("/", { method: "HEAD", cache: "no-store" }).then(
      () => {
        if (sessionStorage.getItem(mark)) return setReason("gone");
        sessionStorage.setItem(mark, "1");
        return window.location.reload();
      },
      () => setReason("network"),
    );
  }, [isMissing, mark]);

  return isMissing ? (reason ?? "asking") : undefined;
};
