import { useEffect, useLayoutEffect, useState } from "react";
import { useTheme } from "../../../frame/layout/ThemeContext";

let mountedCovers = 0;

/** Makes an element the layout's cover while it is there. Gives the element's ref. */
export const useCoverOfLayout = () => {
  const [element, setElement] = useState<HTMLElement | null>(null);
  const { setCover } = useTheme();

  useEffect(() => {
    mountedCovers += 1;
    const isAlone = mountedCovers === 1;
    if (!isAlone) {
      mountedCovers -= 1;
      throw new Error("Only one Cover component can be mounted at a time.");
    }
    return () => {
      mountedCovers -= 1;
    };
  }, []);
  // Before anything is drawn: the layout makes room at the top for it.
  useLayoutEffect(() => {
    setCover(element);
    return () => setCover(null);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- a new function at every change of the theme
  }, [element]);

  return setElement;
};
