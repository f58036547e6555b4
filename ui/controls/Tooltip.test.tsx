// @vitest-environment happy-dom
import { cleanup, render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { afterEach, expect, test } from "vitest";
import { Tooltip } from "./Tooltip";

// Also takes away a tip left open by a test, which the next search for a tooltip would find.
afterEach(cleanup);

test("shows title and label as text, to the keyboard too, and closes with Escape", async () => {
  render(
    <Tooltip title="Left" label="<b>12 €</b>">
      <button type="button">Wallet</button>
    </Tooltip>,
  );
  // The tab moves the focus to the button, and that alone must open the tip: no pointer is
  // involved.
  await userEvent.tab();
  const tip = await screen.findByRole("tooltip");
  // The label is given as plain text, so its tags must appear as written instead of making a word
  // bold. Title and label are separate children, in this order.
  expect([...tip.children].map((line) => line.textContent)).toEqual(["Left", "<b>12 €</b>"]);
  await userEvent.keyboard("{Escape}");
  // Polls because the popup may leave the document some time after the key.
  await expect.poll(() => screen.queryByRole("tooltip")).toBeNull();
});

test("tells what a press did for as long as the pointer stays", async () => {
  render(
    <Tooltip label="Copied" opensAtPress>
      <button type="button">Copy</button>
    </Tooltip>,
  );
  // From here on the focus opens nothing.
  await userEvent.tab();
  await screen.findByRole("tooltip");
  await userEvent.keyboard("{Escape}");
  await expect.poll(() => screen.queryByRole("tooltip")).toBeNull();

  // The button still has the focus from the tab above, so this click brings no new focus event:
  // the tip has to open through the press.
  await userEvent.click(screen.getByRole("button"));
  await screen.findByRole("tooltip");
  await userEvent.unhover(screen.getByRole("button"));
  await expect.poll(() => screen.queryByRole("tooltip")).toBeNull();
});

// The child is bare text and opensAtPress is not set, so this covers a press that has no control
// to act on.
test("a click on words that only explain leaves their tip open", async () => {
  render(<Tooltip label="What this company needs">Learn more</Tooltip>);
  await userEvent.click(screen.getByText("Learn more"));
  expect(await screen.findByRole("tooltip")).toBeTruthy();
});

test("keeps the focus while its control turns into plain content and back", () => {
  const draw = (disabled: boolean, label = "Only administrators") => (
    <Tooltip label={label}>
      <button type="button" disabled={disabled}>
        Delete
      </button>
    </Tooltip>
  );
  const { container, rerender } = render(draw(true));
  // The first element is the span that Tooltip puts around its children. A span takes the focus
  // only with a tabindex, so focusing it works only while the disabled button makes it the tab
  // stop.
  const anchor = container.firstElementChild as HTMLElement;
  anchor.focus();
  // A new text must be written to the same span without dropping its tabindex on the way, which
  // could lose the focus.
  rerender(draw(true, "Only owners"));
  expect(document.activeElement).toBe(anchor);
  expect(anchor.getAttribute("aria-description")).toBe("Only owners");

  // Once enabled, the button is a tab stop itself. The span must give up its own, or the keyboard
  // would stop twice, and the description moves to the button.
  rerender(draw(false));
  expect(anchor.hasAttribute("tabindex")).toBe(false);
  expect(screen.getByRole("button").getAttribute("aria-description")).toBe("Only administrators");
});
