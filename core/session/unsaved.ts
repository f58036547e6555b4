import { createContext, useContext, useEffect, useState } from "react";

/** Stands in for each piece of work. */
type Work = Set<object>;

interface LayerWork {
  unsaved: Work;
  sending: Work;
}

const onPage: Work = new Set();

/**
 * What a dialog or drawer holds. It asks before a slip of the hand closes it with unsaved work, and
 * stays while something is being sent: the answer would close what is open by then.
 */
export const LayerWorkContext = createContext<LayerWork | undefined>(undefined);

const useCounted = (isCounted: boolean, all: Work | undefined) =>
  useEffect(() => {
    if (!isCounted || !all) return undefined;
    const work = {};
    all.add(work);
    return () => void all.delete(work);
  }, [isCounted, all]);

/** Counts work that goes away with the given layer; without one, it stays when a dialog closes. */
export const useUnsavedIn = (layer: LayerWork | undefined, isUnsaved: boolean) => {
  useCounted(isUnsaved, onPage);
  useCounted(isUnsaved, layer?.unsaved);
};

/** Counts what the page holds of a person's work, so that the end of a session doesn't take it away. */
export const useUnsaved = (isUnsaved: boolean) =>
  useUnsavedIn(useContext(LayerWorkContext), isUnsaved);

/** On a connection that hangs, nobody is kept in a dialog for longer. */
const longestStay = 15_000;

export const useSending = (isSending: boolean) => {
  const [isOverdue, setIsOverdue] = useState(false);
  useEffect(() => {
    if (!isSending) return undefined;
    const timer = setTimeout(() => setIsOverdue(true), longestStay);
    return () => {
      clearTimeout(timer);
      setIsOverdue(false);
    };
  }, [isSending]);
  useCounted(isSending && !isOverdue, useContext(LayerWorkContext)?.sending);
};

export const hasUnsaved = () => onPage.size > 0;
