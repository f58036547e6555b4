import { useEffect, useState } from "react";
import { followKeyboard } from "../../core/platform/keyboard";

/** Whether the phone app's keyboard is up; always false in a browser. */
export const useKeyboardShown = (): boolean => {
  const [isShown, setIsShown] = useState(false);
  useEffect(
    () => followKeyboard({ willShow: () => setIsShown(true), willHide: () => setIsShown(false) }),
    [],
  );
  return isShown;
};
