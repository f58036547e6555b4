// @vitest-environment happy-dom
import { act, renderHook } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { usePollUntil } from "./usePollUntil";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test.each([
  ["until the answer is yes", 3, {}, 3, true],
  ["no more often than allowed", 3, { maxRetries: 1 }, 2, false],
  ["once without retries", 3, { maxRetries: 0 }, 1, false],
])("asks %s", (_name, yesAt, options, asked, result) => {
  const isReady = vi.fn(() => isReady.mock.calls.length >= yesAt);
  const hook = renderHook(() => usePollUntil(isReady, 100, options));
  act(() => void vi.advanceTimersByTime(1000));
  expect(isReady).toHaveBeenCalledTimes(asked);
  expect(hook.result.current).toBe(result);
});
