import { isNativePlatform } from "./bridge";

interface KeyboardListeners {
  willShow: (height: number) => void;
  willHide: () => void;
}

/** Follows the phone's own keyboard; does nothing in a browser. Returns the end of it. */
export const followKeyboard = ({ willShow, willHide }: KeyboardListeners): (() => void) => {
  if (!isNativePlatform()) return () => undefined;
  const handles = import("@capacitor/keyboard").then(({ Keyboard }) =>
    Promise.all([
      Keyboard.addListener("keyboardWillShow", ({ keyboardHeight }) => willShow(keyboardHeight)),
      Keyboard.addListener("keyboardWillHide", willHide),
    ]),
  );
  handles.catch((error: unknown) => console.warn("Keyboard not followed:", error));
  return () =>
    void handles.then(
      (all) => all.map((handle) => handle.remove()),
      () => undefined,
    );
};
