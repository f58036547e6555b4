// @vitest-environment happy-dom
import {
  createMemoryHistory,
  createRootRoute,
  createRouter,
  RouterContextProvider,
} from "@tanstack/react-router";
import { act, renderHook } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { usePressShield } from "./usePressShield";

afterEach(() => vi.useRealTimers());

test("where a press led to another page, the next one is caught for a moment", async () => {
  const router = createRouter({
    routeTree: createRootRoute(),
    history: createMemoryHistory({ initialEntries: ["/funnel"] }),
  });
  await router.load();
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout", "performance"] });
  renderHook(usePressShield, {
    wrapper: ({ children }) => (
      <RouterContextProvider router={router}>{children}</RouterContextProvider>
    ),
  });
  const cover = () => document.querySelector<HTMLElement>("body > .fixed");
  const pressAndGo = async (to: string) => {
    const click = new MouseEvent("click", { bubbles: true, detail: 1, clientX: 30, clientY: 700 });
    Object.defineProperty(click, "timeStamp", { value: performance.now() });
    document.body.dispatchEvent(click);
    await act(() => router.navigate({ to }));
  };

  await pressAndGo("/funnel?step=2");
  expect(cover()).toBeNull();
  await pressAndGo("/history");
  expect(cover()?.style.translate).toBe("30px 700px");
  vi.advanceTimersByTime(500);
  expect(cover()).toBeNull();
  await act(() => router.navigate({ to: "/home" }));
  expect(cover()).toBeNull();
});
