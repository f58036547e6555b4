import { useRouter } from "@tanstack/react-router";
import { createContext, useContext, useEffect, useState, type ReactNode } from "react";

interface VisitedLocation {
  pathname: string;
  search: object;
}

interface NavigationHistory {
  history: VisitedLocation[];
  /** One step back, or to the fallback when this page is the first one visited. */
  navigateToPrev: (fallback?: string) => void;
}

const NavigationHistoryContext = createContext<NavigationHistory>({
  history: [],
  navigateToPrev: () => {},
});

export const useNavigationHistory = () => useContext(NavigationHistoryContext);

const isSame = (one: VisitedLocation | undefined, other: VisitedLocation) =>
  JSON.stringify(one) === JSON.stringify(other);

export const NavigationHistoryProvider = ({ children }: { children: ReactNode }) => {
  const router = useRouter();
  const [history, setHistory] = useState<VisitedLocation[]>([]);

  useEffect(() => {
    const record = () => {
      const { pathname, search } = router.state.location;
      const location = { pathname, search };
      setHistory((visited) =>
        isSame(visited.at(-1), location) ? visited : [...visited, location],
      );
    };
    record();
    return router.subscribe("onResolved", record);
  }, [router]);

  const navigateToPrev = (fallback = "/home") =>
    // Back on the first page by way of another, there are visits but nothing before it.
    history.length > 1 && router.history.canGoBack()
      ? router.history.back()
      : router.history.push(fallback);

  return (
    <NavigationHistoryContext value={{ history, navigateToPrev }}>
      {children}
    </NavigationHistoryContext>
  );
};
