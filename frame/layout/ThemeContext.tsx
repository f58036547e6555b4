/*
 * Shares the page's cover element, and whether it is in view, with everything under the provider.
 * Whoever calls setCover with an element also gives the wrapper the class with-cover, which stays
 * until the cover is null again.
 */
import { createContext, useContext, useState, type ReactNode } from "react";
import { cn } from "../../ui/cn";
import "../phone/phoneFrame.css";

interface Theme {
  /** The page's full-width cover picture, under the header; a screen that sets it clears it. */
  cover: HTMLElement | null;
  setCover: (cover: HTMLElement | null) => void;
  isCoverInsideView: boolean;
  setCoverIsInsideView: (isInside: boolean) => void;
}

const ThemeContext = createContext<Theme | undefined>(undefined);

export const useTheme = (): Theme => {
  const theme = useContext(ThemeContext);
  if (!theme) throw new Error("useTheme must be used within a ThemeProvider");
  return theme;
};

export const ThemeProvider = ({ children }: { children: ReactNode }) => {
  // State and not a ref, since the wrapper's class must be drawn anew when the element changes.
  const [cover, setCover] = useState<HTMLElement | null>(null);
  const [isCoverInsideView, setCoverIsInsideView] = useState(false);
  return (
    <ThemeContext value={{ cover, setCover, isCoverInsideView, setCoverIsInsideView }}>
      <div className={cn("group/theme phone-container", cover && "with-cover")}>{children}</div>
    </ThemeContext>
  );
};
