import { useEffect, useEffectEvent, useState } from "react";

const minSearchLength = 2;
const pause = 400;

export const isSearchable = (text: string) => text.trim().length >= minSearchLength;

/** The text in a search field, and the one to search: it follows once the typing pauses. */
export const useSearchText = (initial: string, onSearched?: (text: string) => void) => {
  const [start, setStart] = useState(initial);
  const [text, setText] = useState(initial);
  const [searched, setSearched] = useState(initial);
  const begin = (next: string) => {
    setText(next);
    setSearched(next);
  };
  // Another page's search has come into the field: nobody has typed it.
  if (initial !== start) {
    setStart(initial);
    if (initial !== text) begin(initial);
  }

  const settle = useEffectEvent(() => {
    setSearched(text);
    onSearched?.(text);
  });
  useEffect(() => {
    if (text === searched) return undefined;
    const timer = setTimeout(settle, pause);
    return () => clearTimeout(timer);
  }, [text, searched]);

  return {
    text,
    searched,
    setText,
    clear: () => begin(""),
    /** For a text that has led elsewhere: what is typed next would be added to it. */
    reset: () => begin(initial),
  };
};
