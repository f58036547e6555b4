import { useContext, useEffect, useRef, type FocusEvent } from "react";
import { followKeyboard } from "../../core/platform/keyboard";
import { KeyboardScrollContext } from "./KeyboardScrollContext";

const keyboardScrollMargin = 12;

/** Keeps the field that takes the focus above the phone's keyboard. */
export const useKeyboardAwareFocus = () => {
  const { scroll } = useContext(KeyboardScrollContext);
  const bottom = useRef(-1);

  useEffect(
    () =>
      followKeyboard({
        willShow: (height) => {
          if (bottom.current > 0 && height > 0)
            scroll(
              Math.max(0, bottom.current + keyboardScrollMargin + height - window.innerHeight),
            );
          bottom.current = -1;
        },
        willHide: () => {
          bottom.current = -1;
        },
      }),
    [scroll],
  );

  return {
    onFocus: (event: FocusEvent<HTMLElement>) => {
      bottom.current = event.currentTarget.getBoundingClientRect().bottom;
    },
  };
};
