// @vitest-environment happy-dom
import { renderHook } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import type { UserIntegrationSynchronisationStatus } from "../../../core/graphql/types.generated";
import { usePollingWhileRunning } from "./usePollingWhileRunning";

test("asks from the start of a synchronisation to its end, and not once the screen is left", () => {
  // Created once, outside the render callback: new functions on each render would change the
  // effect's dependencies and restart the polling.
  const polling = { startPolling: vi.fn(), stopPolling: vi.fn() };
  const { result, rerender, unmount } = renderHook(
    (status: UserIntegrationSynchronisationStatus) => usePollingWhileRunning(status, polling),
    { initialProps: "COMPLETED" },
  );
  expect([result.current, polling.startPolling.mock.calls]).toEqual([false, []]);
  rerender("WAITING");
  // Both states count as running, so the effect doesn't run again and a single start is expected.
  rerender("ACTIVE");
  expect([result.current, polling.startPolling.mock.calls]).toEqual([true, [[5000]]]);
  expect(polling.stopPolling).not.toHaveBeenCalled();
  rerender("FAILED");
  expect([result.current, polling.stopPolling.mock.calls.length]).toEqual([false, 1]);
  rerender("WAITING");
  // The first stop came with FAILED; leaving during the second run brings the other.
  unmount();
  expect(polling.stopPolling).toHaveBeenCalledTimes(2);
});
