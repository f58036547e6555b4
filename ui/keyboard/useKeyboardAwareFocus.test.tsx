// @vitest-environment happy-dom
import { fireEvent, render, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { KeyboardScrollContext } from "./KeyboardScrollContext";
import { KeyboardScrollProvider } from "./KeyboardScrollProvider";
import { useKeyboardAwareFocus } from "./useKeyboardAwareFocus";

const phone = vi.hoisted(() => ({ showKeyboard: (_height: number) => {} }));
vi.mock("../../core/platform/keyboard", () => ({
  followKeyboard: ({ willShow }: { willShow: (height: number) => void }) => {
    phone.showKeyboard = willShow;
    return () => {};
  },
}));

const Field = () => <input {...useKeyboardAwareFocus()} />;

test.each([
  ["lies over the page", 640],
  ["has made the page lower already", 340],
])("a field ends just above a keyboard that %s", (_name, height) => {
  const scroll = vi.fn();
  vi.stubGlobal("innerHeight", 640);
  const { unmount } = render(
    <KeyboardScrollContext value={{ scroll, registerScroller: () => () => {} }}>
      <Field />
    </KeyboardScrollContext>,
  );
  const field = screen.getByRole("textbox");
  field.getBoundingClientRect = () => new DOMRect(0, 556, 320, 44);
  fireEvent.focus(field);
  vi.stubGlobal("innerHeight", height);
  phone.showKeyboard(300);
  expect(scroll).toHaveBeenCalledExactlyOnceWith(600 + 12 - 340);
  unmount();
});

test("the page scrolls once the keyboard has made it lower: before, it may have nowhere to scroll to", () => {
  vi.useFakeTimers();
  const scroll = vi.spyOn(window, "scrollBy").mockReturnValue(undefined);
  render(<Field />, { wrapper: KeyboardScrollProvider });
  fireEvent.focus(screen.getByRole("textbox"));
  phone.showKeyboard(300);
  // The latest that iPhones do it.
  vi.advanceTimersByTime(500);
  expect(scroll).not.toHaveBeenCalled();
  vi.advanceTimersByTime(500);
  expect(scroll).toHaveBeenCalledOnce();
  vi.useRealTimers();
});
