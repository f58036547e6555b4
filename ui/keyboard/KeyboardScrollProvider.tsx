import { useState, type ReactNode } from "react";
import { KeyboardScrollContext, type KeyboardScroller } from "./KeyboardScrollContext";
import { scrollBehavior } from "../theme/motion";

// The keyboard must have finished sliding in, or the page would undo the scrolling. iPhones make the
// page lower only half a second after they tell of it: before, it may have nowhere to scroll to.
const keyboardDelay = 600;

const scrollWindow: KeyboardScroller = (amount) =>
  window.scrollBy({ top: amount, behavior: scrollBehavior() });

/** Scrolls what is in front: the drawer or dialog that opened last, else the page. */
const createKeyboardScroll = () => {
  const scrollers = [scrollWindow];
  return {
    scroll: (amount: number) => void setTimeout(() => scrollers.at(-1)?.(amount), keyboardDelay),
    registerScroller: (scroller: KeyboardScroller) => {
      scrollers.push(scroller);
      return () => {
        const place = scrollers.lastIndexOf(scroller);
        if (place > 0) scrollers.splice(place, 1);
      };
    },
  };
};

export const KeyboardScrollProvider = ({ children }: { children: ReactNode }) => {
  const [keyboardScroll] = useState(createKeyboardScroll);
  return <KeyboardScrollContext value={keyboardScroll}>{children}</KeyboardScrollContext>;
};
