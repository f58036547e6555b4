// @vitest-environment happy-dom
import {
  createMemoryHistory,
  createRootRoute,
  createRouter,
  RouterContextProvider,
} from "@tanstack/react-router";
import { act, render } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { PressShield } from "./PressShield";

afterEach(() => vi.useRealTimers());

test("where a press led to another page, the next one is caught for a moment", async () => {
  const router = createRouter({
    routeTree: createRootRoute(),
    history: createMemoryHistory({ initialEntries: ["/funnel"] }),
  });
  await router.load();
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout", "performance"] });
  const { container } = render(
    <RouterContextProvider router={router}>
      <PressShield />
    </RouterContextProvider>,
  );
  const pressAndGo = async (to: string) => {
    const click = new MouseEvent("click", { bubbles: true, detail: 1, clientX: 30, clientY: 700 });
    Object.defineProperty(click, "timeStamp", { value: performance.now() });
    document.body.dispatchEvent(click);
    await act(() => router.navigate({ to }));
  };

  await pressAndGo("/funnel?step=2");
  expect(container.childElementCount).toBe(0);
  await pressAndGo("/history");
  expect(container.firstElementChild?.getAttribute("style")).toContain("top: 700px");
  act(() => void vi.advanceTimersByTime(500));
  expect(container.childElementCount).toBe(0);
  await act(() => router.navigate({ to: "/home" }));
  expect(container.childElementCount).toBe(0);
});
