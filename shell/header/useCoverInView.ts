/*
 * Watches the theme's cover element and keeps the answer in the theme context, where others can
 * read it.
 */
import { useEffect } from "react";
import { useTheme } from "../../frame/layout/ThemeContext";

/** Whether the page's cover picture lies under the header now. */
export const useCoverInView = (): boolean => {
  const { cover, isCoverInsideView, setCoverIsInsideView } = useTheme();

  useEffect(() => {
    // A page without a cover must reset the answer, or the previous page's would stay.
    if (!cover) {
      setCoverIsInsideView(false);
      return undefined;
    }
    // Several changes may arrive at once; the last is the newest.
    const observer = new IntersectionObserver(
      (entries) => setCoverIsInsideView(entries.at(-1)?.isIntersecting ?? false),
      { threshold: 0.15 },
    );
    observer.observe(cover);
    return () => observer.disconnect();
  }, [cover, setCoverIsInsideView]);

  return isCoverInsideView;
};
