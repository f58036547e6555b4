import { createContext, useState, type ReactNode } from "react";

interface FloatingItems {
  floatingItemCount: number;
  setFloatingItemCount: (count: number) => void;
}

const FloatingItemsContext = createContext<FloatingItems>({
  floatingItemCount: 0,
  setFloatingItemCount: () => undefined,
});

/**
 * Gives floating elements a place above the screens, and dims these while one is there. The marked
 * layers don't count as content: until there is some, the page shows its loader.
 */
export const FloatingItemsProvider = ({ children }: { children: ReactNode }) => {
  const [floatingItemCount, setFloatingItemCount] = useState(0);
  return (
    <FloatingItemsContext value={{ floatingItemCount, setFloatingItemCount }}>
      {children}
      <div
        data-floating
        className={`pointer-events-none fixed inset-0 z-40 bg-[hsla(232,15%,30%,0.5)] transition-opacity duration-150 ${floatingItemCount > 0 ? "opacity-100" : "opacity-0"}`}
      />
      <div data-floating id="floating-provider-portal" className="fixed inset-x-0 top-0 z-50" />
    </FloatingItemsContext>
  );
};
