// @vitest-environment happy-dom
import { cleanup, render, screen } from "@testing-library/react";
import { afterEach, expect, test } from "vitest";
import { Badge, type BadgeProps } from "./Badge";
import { CountBadge, type CountBadgeProps } from "./CountBadge";

afterEach(cleanup);

// Zero is a value like 250 and is shown. Without a value, or at the small size, no text is left.
test.each<[BadgeProps, string]>([
  [{ value: 0 }, "0"],
  [{ value: 250 }, "250"],
  [{}, ""],
  [{ value: 5, size: "small" }, ""],
])("a badge with %o", (props, text) => {
  expect(render(<Badge {...props} />).container.textContent).toBe(text);
});

// 99 equals the default limit and is not above it, so 100 is the first count to be cut to "99+". A
// count of 0 shows nothing here, unlike in Badge itself.
test.each<[CountBadgeProps, string]>([
  [{ count: 0 }, ""],
  [{ count: 99 }, "99"],
  [{ count: 100 }, "99+"],
  [{ count: 3, dot: true }, ""],
])("a count badge with %o", (props, text) => {
  expect(render(<CountBadge {...props} />).container.textContent).toBe(text);
});

test("a tab is called by its text and its count, and an empty badge takes no room in it", () => {
  const tab = (count: number) => (
    <a href="/">
      Requests <CountBadge count={count} title="Requests" />
    </a>
  );
  const { rerender } = render(tab(3));
  // The name matches as a whole string, so the badge's title must not add a second "Requests" to
  // it.
  expect(screen.getByRole("link", { name: "Requests 3" })).toBeTruthy();
  rerender(tab(0));
  // Only elements are counted: the word "Requests" is a text node and stays.
  expect(screen.getByRole("link").childElementCount).toBe(0);
});
