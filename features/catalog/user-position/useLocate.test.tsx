// @vitest-environment happy-dom
import {
  createMemoryHistory,
  createRootRoute,
  createRouter,
  RouterContextProvider,
} from "@tanstack/react-router";
import { act, renderHook } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { useLocate } from "./useLocate";

// The second column is how often `onFound` must be called. A new query on "/catalog" is still the
// same page, as only the path counts; "/home" is another one.
test.each([
  ["/catalog?q=cinema", 1],
  ["/home", 0],
])("a late answer counts on the same page only: %s", async (next, heard) => {
  let answer: PositionCallback | undefined;
  // Keeps the callback instead of calling it, so the test decides when the device answers.
  const getCurrentPosition = (onFound: PositionCallback) => {
    answer = onFound;
  };
  vi.stubGlobal("navigator", { geolocation: { getCurrentPosition } });
  const history = createMemoryHistory({ initialEntries: ["/catalog"] });
  const router = createRouter({ routeTree: createRootRoute(), history });
  const { result } = renderHook(useLocate, {
    wrapper: ({ children }) => (
      <RouterContextProvider router={router}>{children}</RouterContextProvider>
    ),
  });

  const onFound = vi.fn<(coords: GeolocationCoordinates) => void>();
  // The promise is left open on purpose: awaiting it here would wait for an answer that is given
  // only further down.
  act(() => void result.current.locate({ onFound, onFailed: () => {} }));
  expect(result.current.isLocating).toBe(true);
  history.push(next);
  // The async `act` lets the promises behind the answer settle before anything is checked.
  await act(async () => answer!({ coords: { latitude: 1, longitude: 2 } } as GeolocationPosition));
  expect(onFound).toHaveBeenCalledTimes(heard);
  // Locating ends in both cases, even where the answer itself is dropped.
  expect(result.current.isLocating).toBe(false);
});
