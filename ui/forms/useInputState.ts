/*
 * Turns the focus and hover events of an input into the one state that its frame shows. The
 * handlers pass an event to the caller's callback and then dispatch an action, from which the
 * reducer updates one of two independent flags. The state is derived from these flags, `disabled`
 * and `status` at each render and is not stored itself.
 */
import { useReducer, type FocusEventHandler, type MouseEventHandler } from "react";

export type InputStatus = "error" | "warning";
export type InputState = "disabled" | InputStatus | "focused" | "hovered" | "default";

interface Flags {
  hovered: boolean;
  focused: boolean;
}
type Action = "MOUSE_ENTER" | "MOUSE_LEAVE" | "FOCUS" | "BLUR";

const inputStateReducer = (flags: Flags, action: Action): Flags => {
  switch (action) {
    case "MOUSE_ENTER":
      return { ...flags, hovered: true };
    case "MOUSE_LEAVE":
      return { ...flags, hovered: false };
    case "FOCUS":
      return { ...flags, focused: true };
    case "BLUR":
      return { ...flags, focused: false };
    default:
      return flags;
  }
};

interface Options<Element> {
  onFocus?: FocusEventHandler<Element> | undefined;
  onBlur?: FocusEventHandler<Element> | undefined;
  onMouseEnter?: MouseEventHandler<HTMLElement> | undefined;
  onMouseLeave?: MouseEventHandler<HTMLElement> | undefined;
  disabled?: boolean | undefined;
  status?: InputStatus | undefined;
}

/** How the frame of an input looks, and the handlers that keep it up to date. */
export const useInputState = <Element = HTMLInputElement>({
  onFocus,
  onBlur,
  onMouseEnter,
  onMouseLeave,
  disabled = false,
  status,
}: Options<Element>) => {
  const [{ hovered, focused }, dispatch] = useReducer(inputStateReducer, {
    hovered: false,
    focused: false,
  });
  const handler =
    <Event>(callback: ((event: Event) => void) | undefined, action: Action) =>
    (event?: Event) => {
      // Without an event the flag still changes, but the caller's callback is not called.
      if (event) callback?.(event);
      dispatch(action);
    };

  const own: InputState = focused ? "focused" : hovered ? "hovered" : "default";
  // Disabled goes before a status, and a status before focus and hover: a focused field with the
  // status "error" gives "error".
  const state: InputState = disabled ? "disabled" : (status ?? own);
  return {
    state,
    handlers: {
      onFocus: handler(onFocus, "FOCUS"),
      onBlur: handler(onBlur, "BLUR"),
      onMouseEnter: handler(onMouseEnter, "MOUSE_ENTER"),
      onMouseLeave: handler(onMouseLeave, "MOUSE_LEAVE"),
    },
  };
};
