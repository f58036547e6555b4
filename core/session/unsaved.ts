import { createContext, useContext, useEffect } from "react";

type Work = Set<object>;

const onPage: Work = new Set();

/** The unsaved work in a dialog or drawer, which asks before a slip of the hand closes it. */
export const LayerWork = createContext<Work | undefined>(undefined);

/** Counts what the page holds of a person's work, so that the end of a session doesn't take it away. */
export const useUnsaved = (isUnsaved: boolean) => {
  const inLayer = useContext(LayerWork);
  useEffect(() => {
    if (!isUnsaved) return undefined;
    const work = {};
    onPage.add(work);
    inLayer?.add(work);
    return () => {
      onPage.delete(work);
      inLayer?.delete(work);
    };
  }, [isUnsaved, inLayer]);
};

export const hasUnsaved = () => onPage.size > 0;
