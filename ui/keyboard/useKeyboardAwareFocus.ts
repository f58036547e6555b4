import { useContext, useEffect, useRef, type FocusEvent } from "react";
import { followKeyboard } from "../../core/platform/keyboard";
import { KeyboardScrollContext } from "./KeyboardScrollContext";

const keyboardScrollMargin = 12;

// The page's height without a keyboard. When one is heard of, some phones have made the page lower already.
let page = { width: 0, height: 0 };
const measurePage = () => {
  const { innerWidth: width, innerHeight: height } = window;
  if (width !== page.width || height > page.height) page = { width, height };
};

/** Keeps the field that takes the focus above the phone's keyboard. */
export const useKeyboardAwareFocus = () => {
  const { scroll } = useContext(KeyboardScrollContext);
  const focused = useRef<Element>(null);

  useEffect(
    () =>
      followKeyboard({
        willShow: (height) => {
          if (focused.current && height > 0) {
            const { bottom } = focused.current.getBoundingClientRect();
            scroll(Math.max(0, bottom + keyboardScrollMargin + height - page.height));
          }
          focused.current = null;
        },
        willHide: () => {
          focused.current = null;
        },
      }),
    [scroll],
  );

  return {
    onFocus: (event: FocusEvent<HTMLElement>) => {
      measurePage();
      focused.current = event.currentTarget;
    },
  };
};
