// @vitest-environment happy-dom
import {
  act,
  cleanup,
  createEvent,
  fireEvent,
  render,
  screen,
  waitFor,
} from "@testing-library/react";
import { StrictMode } from "react";
import { afterEach, beforeAll, expect, test } from "vitest";
import { toast } from "../../core/notices/toasts";
import { Toaster } from "./Toaster";

// On a busy machine the first load takes longer than a test waits.
beforeAll(() => import("./ToastList"));
afterEach(cleanup);

const shown = () =>
  Array.from(document.querySelectorAll(".toast:not([data-ending-style])"), (e) => e.textContent);

test("draws what was said before it was there, once each, and takes it away", async () => {
  toast.success("Saved");
  toast.error("Not sent", { id: "send" });
  render(<Toaster />, { wrapper: StrictMode });
  await waitFor(() => expect(shown()).toEqual(["Not sent", "Saved"]));
  expect(screen.getByRole("alert", { hidden: true }).textContent).toBe("Not sent");

  act(() => toast.error("Still not sent", { id: "send" }));
  await waitFor(() => expect(shown()).toEqual(["Still not sent", "Saved"]));
  act(() => toast.dismiss("send"));
  await waitFor(() => expect(shown()).toEqual(["Saved"]));
  act(() => toast.dismissAll());
  await waitFor(() => expect(shown()).toEqual([]));
});

test("only a pointer that moves onto a message holds it", async () => {
  render(<Toaster />);
  act(() => toast.success("Saved", { duration: 300 }));
  await waitFor(() => expect(shown()).toEqual(["Saved"]));
  const place = screen.getByRole("region");
  fireEvent.mouseOver(place);
  fireEvent.mouseMove(place);
  await waitFor(() => expect(shown()).toEqual([]));

  act(() => toast.success("Saved again", { duration: 300 }));
  await waitFor(() => expect(shown()).toEqual(["Saved again"]));
  const move = createEvent.mouseMove(place);
  fireEvent(place, Object.defineProperty(move, "movementX", { value: 4 }));
  await new Promise((resolve) => setTimeout(resolve, 600));
  expect(shown()).toEqual(["Saved again"]);
});
