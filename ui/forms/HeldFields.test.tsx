// @vitest-environment happy-dom
import { cleanup, render, screen } from "@testing-library/react";
import { afterEach, expect, test } from "vitest";
import { HeldFields } from "./HeldFields";
import { SubmittingContext } from "./SubmittingContext";

afterEach(cleanup);

// "Send" belongs to the form, so the refused "City" takes the focus afterwards. "Search" stands
// outside it and keeps the focus.
test.each([
  ["who pressed the form's button", "Send", "City"],
  ["who went on elsewhere meanwhile", "Search", "Search"],
])("a refused field and %s: %s, then %s has the focus", (_who, before, after) => {
  // Both states render the same tree, so the inputs and the remembered focus survive the
  // rerenders.
  const view = (isHeld: boolean) => (
    <>
      <input aria-label="Search" />
      <form>
        <SubmittingContext value={isHeld}>
          <HeldFields>
            <input aria-label="City" aria-invalid />
          </HeldFields>
        </SubmittingContext>
        <button type="submit" aria-label="Send" />
      </form>
    </>
  );
  const { rerender } = render(view(false));
  screen.getByLabelText(before).focus();
  // The focus must be set before this, since it is remembered when holding begins.
  rerender(view(true));
  rerender(view(false));
  expect(document.activeElement?.getAttribute("aria-label")).toBe(after);
});
