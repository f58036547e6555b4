import { useEffect, useState } from "react";

const missingModule =
  /dynamically imported module|importing a module script failed|unable to preload css/i;

export const isMissingPart = (error: unknown) =>
  error instanceof Error && missingModule.test(error.message);

/** A release replaces the files of the one before: a page that is still open misses them. */
const isFirstMiss = (error: unknown, mark: string) =>
  isMissingPart(error) && navigator.onLine && !sessionStorage.getItem(mark);

/** Loads the page anew, once, when it misses a part of itself. True while that is under way. */
export const useReloadForRelease = (error: unknown): boolean => {
  // The router marks its own reloads for a missing part in the same way.
  const mark = `tanstack_router_reload:${error instanceof Error ? error.message : ""}`;
  const [isReloading, setIsReloading] = useState(() => isFirstMiss(error, mark));

  useEffect(() => {
    if (!isReloading) return;
    // Without a network, a reload would take away the page that is still there.
    fetch("/", { method: "HEAD", cache: "no-store" }).then(
      () => {
        sessionStorage.setItem(mark, "1");
        window.location.reload();
      },
      () => setIsReloading(false),
    );
  }, [isReloading, mark]);

  return isReloading;
};
