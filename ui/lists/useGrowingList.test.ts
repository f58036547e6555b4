// @vitest-environment happy-dom
import { act, renderHook } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { useGrowingList } from "./useGrowingList";

test("after a failure nothing is asked for until the person tries again", async () => {
  // Only the first call rejects; the next one falls back to the resolving function.
  const loadMore = vi.fn(async () => undefined).mockRejectedValueOnce(new TypeError("No network"));
  const { result } = renderHook(() => useGrowingList({ canLoad: true, loadMore }));

  await act(async () => result.current.onEndReached?.());
  expect(result.current).toMatchObject({ hasFailed: true, onEndReached: undefined });
  // The failed state withholds onEndReached, so the second call can come only from retry, which
  // returns the state to idle.
  await act(() => result.current.retry());
  expect(result.current.hasFailed).toBe(false);
  expect(result.current.onEndReached).toBeDefined();
  expect(loadMore).toHaveBeenCalledTimes(2);
});
