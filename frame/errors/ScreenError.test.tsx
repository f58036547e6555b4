// @vitest-environment happy-dom
import { cleanup, render, screen, waitFor } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { ScreenError } from "./ScreenError";

// Writes the values out as JSON next to the key, so that shownCode can find the correlationId in
// the alert.
vi.mock("react-i18next", () => ({
  useTranslation: () => ({ t: (key: string, values = {}) => `${key} ${JSON.stringify(values)}` }),
}));

// A plain button instead, as the real component needs a router and a session.
vi.mock("./ConnectionLost", () => ({ ConnectionLost: () => <button>Try again</button> }));

const noticeError = vi.fn();
vi.stubGlobal("newrelic", { noticeError });
afterEach(() => {
  cleanup();
  // The mark of a reload lives here; left over, it would make the next test see the missing part
  // as gone.
  sessionStorage.clear();
  vi.restoreAllMocks();
  noticeError.mockClear();
});

const show = (error: Error) => render(<ScreenError error={error} />);
const shownCode = () => /correlationId":"(\w+)/.exec(screen.getByRole("alert").textContent)?.[1];

test("shows and reports the number that the API gave, else one of its own", async () => {
  const known = Object.assign(new Error("known"), { correlationId: "abc", requestId: "r1" });
  const { unmount } = show(known);
  expect(shownCode()).toBe("abc");
  // The report is sent only after a dynamic import, hence the wait.
  await waitFor(() =>
    expect(noticeError).toHaveBeenCalledWith(known, {
      errorId: expect.stringMatching(/^\w{16}$/),
      correlationId: "abc",
      requestId: "r1",
    }),
  );
  unmount();
  const unknown = new Error("unknown");
  const { rerender } = show(unknown);
  const code = shownCode();
  // The same error again must keep the generated number.
  rerender(<ScreenError error={unknown} />);
  expect(shownCode()).toBe(code);
  await waitFor(() =>
    expect(noticeError).toHaveBeenLastCalledWith(
      unknown,
      expect.objectContaining({ errorId: code }),
    ),
  );
  // One report for each error; the rerender added none.
  expect(noticeError).toHaveBeenCalledTimes(2);
});

/**
 * The wording matters: isMissingPart recognises such errors by their message alone.
 */
const missing = new TypeError("Failed to fetch dynamically imported module: /assets/orders-1.js");

test("a part that a release replaced reloads the page once, never again", async () => {
  // Any response will do, since it only proves that the server can be reached.
  vi.stubGlobal("fetch", async () => new Response());
  const reload = vi.spyOn(window.location, "reload").mockImplementation(() => {});
  const { unmount } = show(missing);
  // While the page waits for its reload, no error is shown.
  expect(screen.queryByRole("alert")).toBeNull();
  await waitFor(() => expect(reload).toHaveBeenCalledTimes(1));
  // Mounting anew stands for the page after its reload. The mark in sessionStorage survives, so
  // the part now counts as gone and the error appears.
  unmount();
  show(missing);
  expect(await screen.findByRole("alert")).toBeTruthy();
  expect(reload).toHaveBeenCalledTimes(1);
});

test("without a network the page stays, and offers to try again", async () => {
  // The rejected request means "network", so ConnectionLost is shown and no reload is tried.
  vi.stubGlobal("fetch", () => Promise.reject(new TypeError("Failed to fetch")));
  const reload = vi.spyOn(window.location, "reload").mockImplementation(() => {});
  show(missing);
  expect(await screen.findByText("Try again")).toBeTruthy();
  expect(reload).not.toHaveBeenCalled();
});
