import { useEffect, useEffectEvent, useState } from "react";

const minSearchLength = 2;
const pause = 400;

export const isSearchable = (text: string) => text.trim().length >= minSearchLength;

/** The text in a search field, and the one to search: it follows once the typing pauses. */
export const useSearchText = (initial: string, onSearched?: (text: string) => void) => {
  const [start, setStart] = useState(initial);
  const [text, setText] = useState(initial);
  const [searched, setSearched] = useState(initial);
  // Another page's search has come into the field: nobody has typed it.
  if (initial !== start) {
    setStart(initial);
    if (initial !== text) {
      setText(initial);
      setSearched(initial);
    }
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

  const clear = () => {
    setText("");
    setSearched("");
  };
  return { text, searched, setText, clear };
};
