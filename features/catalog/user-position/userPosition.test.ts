// @vitest-environment happy-dom
import { beforeEach, expect, test, vi } from "vitest";
import { loadUserPosition } from "./loadUserPosition";
import { readStoredPosition } from "../../../core/position/storedPosition";

/**
 * One mock stands for the device in all cases; each case gives it an answer of its own.
 */
const locate = vi.fn<Geolocation["getCurrentPosition"]>();
const found: Geolocation["getCurrentPosition"] = (onFound) =>
  onFound({ coords: { latitude: 48.8566, longitude: 2 } } as GeolocationPosition);
/**
 * Code 1 is the browser's code for a denied permission.
 */
const refused: Geolocation["getCurrentPosition"] = (_onFound, onFailed) =>
  onFailed?.({ code: 1 } as GeolocationPositionError);

beforeEach(() => {
  // Positions are kept in local storage, so one case would otherwise start with what another has
  // stored.
  localStorage.clear();
  vi.stubGlobal("navigator", { geolocation: { getCurrentPosition: locate } });
  // A refusal is logged by `loadUserPosition`; the mock keeps that out of the test's output.
  vi.spyOn(console, "error").mockImplementation(() => {});
});

// Each row has the stored parts, the device's answer, the calls the callback must get and what is
// stored in the end. With "1" and "3" known, the callback hears just these, while the store moves
// on to "48.8566" and "2".
test.each([
  ["half a position is none", { latitude: "1" }, found, [["48.8566", "2"]], ["48.8566", "2"]],
  [
    "a known one answers at once",
    { latitude: "1", longitude: "3" },
    found,
    [["1", "3"]],
    ["48.8566", "2"],
  ],
  ["a refusal keeps it", { latitude: "1", longitude: "3" }, refused, [["1", "3"]], ["1", "3"]],
  ["nothing is known", {}, refused, [], undefined],
])("%s", async (_name, stored, device, heard, kept) => {
  for (const [key, value] of Object.entries(stored))
    localStorage.setItem(`userPosition:${key}`, value);
  locate.mockImplementation(device);
  const callback = vi.fn<(latitude: string, longitude: string) => void>();
  // Resolves after the device has answered too, so the refreshed store can be checked right away.
  await loadUserPosition(callback);
  expect(callback.mock.calls).toEqual(heard);
  expect(readStoredPosition()).toEqual(kept);
});
