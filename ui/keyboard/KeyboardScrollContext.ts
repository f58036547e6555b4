import { createContext } from "react";

export type KeyboardScroller = (amount: number) => void;

interface KeyboardScroll {
  /** Scrolls the content in front by an amount in px, to bring a field above the phone's keyboard. */
  scroll: (amount: number) => void;
  /** Gives the action that takes the scroller out again. */
  registerScroller: (scroller: KeyboardScroller) => () => void;
}

export const KeyboardScrollContext = createContext<KeyboardScroll>({
  scroll: () => undefined,
  registerScroller: () => () => undefined,
});
