// @vitest-environment happy-dom
import { cleanup, render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import type { FormEvent } from "react";
import { afterEach, expect, test, vi } from "vitest";
import { Button, type ButtonProps } from "./Button";

// Unmounts the tree of each test; a button left over from one case would make getByRole in the
// next find two and throw.
afterEach(cleanup);

/**
 * The click spy stands after the spread, so it wins over an onClick in the props. The submit spy
 * prevents the default so that the form doesn't try to navigate.
 */
const renderInForm = (props: ButtonProps) => {
  const onClick = vi.fn();
  const onSubmit = vi.fn((event: FormEvent) => event.preventDefault());
  render(
    <form onSubmit={onSubmit}>
      <Button {...props} onClick={onClick}>
        Pay
      </Button>
    </form>,
  );
  return { onClick, onSubmit };
};

// The empty props show that the default type is "button": it clicks without submitting. A loading
// submit button must stop both the handler and the form.
test.each<[ButtonProps, clicks: number, submits: number]>([
  [{}, 1, 0],
  [{ loading: true }, 0, 0],
  [{ disabled: true }, 0, 0],
  [{ type: "submit" }, 1, 1],
  [{ type: "submit", loading: true }, 0, 0],
])("a click on a button with %o", async (props, clicks, submits) => {
  const { onClick, onSubmit } = renderInForm(props);
  await userEvent.click(screen.getByRole("button", { name: "Pay" }));
  expect(onClick).toHaveBeenCalledTimes(clicks);
  expect(onSubmit).toHaveBeenCalledTimes(submits);
});

test("a button that its own press disables keeps the focus, and does nothing until it is left", async () => {
  const onSubmit = vi.fn((event: FormEvent) => event.preventDefault());
  const form = (disabled: boolean) => (
    <form onSubmit={onSubmit}>
      <Button type="submit" disabled={disabled}>
        Save
      </Button>
    </form>
  );
  const { rerender } = render(form(false));
  const button = screen.getByRole<HTMLButtonElement>("button");
  await userEvent.click(button);
  // The press left the focus on the button, so disabled arrives while it is focused and shows up
  // only as aria-disabled.
  rerender(form(true));
  await userEvent.click(button);
  expect(onSubmit).toHaveBeenCalledOnce();
  expect([button.disabled, button.getAttribute("aria-disabled")]).toEqual([false, "true"]);
  // Leaving the button fires its blur handler, and from then on the native attribute applies.
  await userEvent.tab();
  expect(button.disabled).toBe(true);
});

// Children beside iconOnly make Button return null, so not even an empty button is drawn.
test("an icon alone has no label beside it", () => {
  const { container } = render(<Button iconOnly="gift">Gift</Button>);
  expect(container.innerHTML).toBe("");
});
