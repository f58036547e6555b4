import { useLayoutEffect } from "react";
import { setThemePrimaryColor } from "../../ui/theme/setThemePrimaryColor";

/** Shows a company's own pages in its colour, which then stays. */
export const useCompanyColor = (color: string | null | undefined) =>
  useLayoutEffect(() => {
    if (color) setThemePrimaryColor(color);
  }, [color]);
