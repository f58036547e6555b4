import { useSyncExternalStore } from "react";

const widths = { tablet: "48rem", laptop: "64rem", desktop: "80rem" };

/** Whether the window is at least that wide. Only for what styles can't do. */
export const useMediaWidth = (name: keyof typeof widths): boolean => {
  const query = `(min-width: ${widths[name]})`;
  return useSyncExternalStore(
    (onChange) => {
      const media = matchMedia(query);
      media.addEventListener("change", onChange);
      return () => media.removeEventListener("change", onChange);
    },
    () => matchMedia(query).matches,
  );
};
