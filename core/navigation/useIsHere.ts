import { useRouter, type AnyRouter } from "@tanstack/react-router";
import { useCallback, useSyncExternalStore } from "react";

interface Visits {
  /** Counts the pages opened since; one that is opened again counts again. */
  latest: number;
}

const visitsByRouter = new WeakMap<AnyRouter, Visits>();

const visitsOf = (router: AnyRouter): Visits => {
  const known = visitsByRouter.get(router);
  if (known) return known;
  const visits = { latest: 0 };
  let { pathname } = router.latestLocation;
  // Heard as soon as the address changes: the page that is left may stay drawn for a while.
  router.subscribe("onBeforeNavigate", ({ toLocation }) => {
    if (toLocation.pathname === pathname) return;
    pathname = toLocation.pathname;
    visits.latest += 1;
  });
  visitsByRouter.set(router, visits);
  return visits;
};

/**
 * Tells a handler that has waited for an answer whether the person is still on the page where it
 * began. Each drawing gives a function of its own, which remembers that page: another event's page
 * counts as another one, a tab or filter in the address doesn't.
 */
export const useIsHere = (): (() => boolean) => {
  const router = useRouter();
  const visits = visitsOf(router);
  const visit = useSyncExternalStore(
    useCallback((onChange) => router.subscribe("onBeforeNavigate", onChange), [router]),
    () => visits.latest,
  );
  return useCallback(() => visits.latest === visit, [visits, visit]);
};
