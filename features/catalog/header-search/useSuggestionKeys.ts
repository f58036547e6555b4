import { useEffect, useEffectEvent } from "react";

interface SuggestionKeys {
  ids: string[];
  highlighted: string | undefined;
  onHighlight: (id: string) => void;
  onChoose: (id: string) => void;
}

const isOnControl = (target: EventTarget | null) =>
  target instanceof Element && target.closest("a, button") !== null;

/** While suggestions show, the arrow keys go round them and Enter opens one, wherever the focus is. */
export const useSuggestionKeys = ({ ids, highlighted, onHighlight, onChoose }: SuggestionKeys) => {
  const handleKey = useEffectEvent((event: KeyboardEvent) => {
    if (event.isComposing || !ids.length) return;
    const at = ids.indexOf(highlighted ?? "");
    if (event.key === "ArrowDown") onHighlight(ids[at + 1] ?? ids[0]!);
    else if (event.key === "ArrowUp") onHighlight(ids[at - 1] ?? ids.at(-1)!);
    else if (event.key === "Enter" && at >= 0 && !isOnControl(event.target)) {
      // The field would search its text as well.
      event.preventDefault();
      onChoose(ids[at]!);
    }
  });
  useEffect(() => {
    // On the way down: drawers keep these keys to themselves.
    document.addEventListener("keydown", handleKey, true);
    return () => document.removeEventListener("keydown", handleKey, true);
  }, []);
};
