import { useEffect, type FocusEvent } from "react";
import { useKeyboardAwareFocus } from "./useKeyboardAwareFocus";

/** For fields of other makers, which tell of their focus through the window. */
export const useInputFocusListener = () => {
  const { onFocus } = useKeyboardAwareFocus();
  useEffect(() => {
    const listen = (event: Event) =>
      onFocus((event as CustomEvent<FocusEvent<HTMLElement>>).detail);
    window.addEventListener("plenvo-input-focus", listen);
    return () => window.removeEventListener("plenvo-input-focus", listen);
  }, [onFocus]);
};
