// @vitest-environment happy-dom
import { renderHook } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { useInterval } from "./useInterval";
import { useTimeout } from "./useTimeout";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const follow = (useTimer: typeof useInterval, delay: number | undefined) => {
  const calls: string[] = [];
  const { rerender, unmount } = renderHook(
    (props: { delay: number | undefined; name: string }) =>
      useTimer(() => calls.push(props.name), props.delay),
    { initialProps: { delay, name: "first" } },
  );
  return { calls, rerender, unmount };
};

test("an interval ticks only with a delay, and calls the newest callback", () => {
  const { calls, rerender, unmount } = follow(useInterval, 0);
  vi.advanceTimersByTime(9000);
  expect(calls).toEqual([]);
  rerender({ delay: 4000, name: "first" });
  vi.advanceTimersByTime(3000);
  rerender({ delay: 4000, name: "second" });
  vi.advanceTimersByTime(5000);
  expect(calls).toEqual(["second", "second"]);
  unmount();
  vi.advanceTimersByTime(9000);
  expect(calls).toHaveLength(2);
});

test("a timeout calls once, with a delay of 0 too, and not after the caller went", () => {
  const { calls, rerender, unmount } = follow(useTimeout, 0);
  vi.advanceTimersByTime(100);
  expect(calls).toEqual(["first"]);
  rerender({ delay: 50, name: "second" });
  unmount();
  vi.advanceTimersByTime(100);
  expect(calls).toEqual(["first"]);
});
