// @vitest-environment happy-dom
import { cleanup, configure, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { countTap, noTaps, type Taps } from "../../frame/app-version/countTap";
import { isNoticeDue, isSystemOutdated } from "./isSystemOutdated";
import { ModalAppUpdate } from "./ModalAppUpdate";
import { OsVersionModal } from "./OsVersionModal";

// The mocked t hands back its key, so the tests below look for keys such as "cta" and not for
// words in a language.
vi.mock("react-i18next", () => ({ useTranslation: () => ({ t: (key: string) => key }) }));
/**
 * Hoisted together with the mock below, whose factory runs before ordinary constants of this
 * module exist. Android 10 lies under the oldest supported 11, so OsVersionModal has a reason to
 * open.
 */
const device = vi.hoisted(() => ({ operatingSystem: "android", osVersion: "10" }));
vi.mock("../../core/platform/device", () => ({ getDeviceInformation: async () => device }));

// Dialogs load when they first open.
configure({ asyncUtilTimeout: 10_000 });
// Longer than the 10 seconds a query may wait, so that a dialog that never comes fails with the
// query's own message and not with the test's timeout.
vi.setConfig({ testTimeout: 20_000 });

// Without this an accepted notice in localStorage, or the stubbed Capacitor and fetch, would reach
// the next test.
afterEach(() => {
  cleanup();
  vi.unstubAllGlobals();
  localStorage.clear();
});

/**
 * The stubs have to stand before the render, since the modal may ask for the platform and the
 * published ranges as soon as it mounts.
 */
const startPhoneApp = (published: Record<string, string>) => {
  vi.stubGlobal("Capacitor", { getPlatform: () => "ios", isNativePlatform: () => true });
  vi.stubGlobal("fetch", async () => Response.json(published));
  render(<ModalAppUpdate />);
};

test("a version past its end can't be used any more", async () => {
  // Both ranges match here, and the stricter one has to win: a link to the store but no way to
  // close.
  startPhoneApp({ APP_SUNSET_VERSIONS: "<99.0.0", APP_DEPRECATED_VERSIONS: "<99.0.0" });
  const dialog = await screen.findByRole("dialog");
  expect(screen.getByRole("link", { name: "cta" }).getAttribute("href")).toMatch(/\/ios$/);
  expect(screen.queryByRole("button", { name: "common:buttons.close" })).toBeNull();
  fireEvent.keyDown(dialog, { key: "Escape" });
  // Compares the element itself, so a dialog that closed and opened again would fail too.
  expect(screen.getByRole("dialog")).toBe(dialog);
});

test("an old version may go on until the next start", async () => {
  startPhoneApp({ APP_DEPRECATED_VERSIONS: "<99.0.0" });
  await screen.findByRole("dialog");
  fireEvent.click(screen.getByRole("button", { name: "common:buttons.close" }));
  await waitFor(() => expect(screen.queryByRole("dialog")).toBeNull());
});

test("going on with an old system is remembered", async () => {
  const { unmount } = render(<OsVersionModal />);
  fireEvent.click(await screen.findByRole("button", { name: "cta" }));
  await waitFor(() => expect(screen.queryByRole("dialog")).toBeNull());
  // The time is kept as a string of milliseconds, the form that isNoticeDue parses.
  const acceptedAt = localStorage.getItem("deprecatedOsAcceptedAt");
  expect(Math.abs(Number(acceptedAt) - Date.now())).toBeLessThan(5000);
  unmount();
});

// Only the leading number counts: "12.5.1" is read as 12.5, which is below 13. A system without an
// entry is compared with 0, and "unknown" becomes NaN, which is below nothing, so neither is too
// old.
test.each([
  ["android", "10", true],
  ["android", "11", false],
  ["ios", "12.5.1", true],
  ["ios", "13.0", false],
  ["mac", "10.3.1", false],
  ["android", "unknown", false],
])("%s %s is too old: %s", (operatingSystem, osVersion, isOutdated) =>
  expect(isSystemOutdated({ operatingSystem, osVersion })).toBe(isOutdated),
);

/**
 * A fixed moment keeps the cases exact. With a period of 60 days, an acceptance 59 days ago runs
 * out a day after now, and one 61 days ago ran out a day before it. Text without a number gives
 * NaN, and the comparison is false.
 */
const now = Date.UTC(2026, 5, 1);
const daysAgo = (days: number) => String(now - days * 86_400_000);
test.each([
  [null, true],
  [daysAgo(59), false],
  [daysAgo(61), true],
  ["no number", false],
])("accepted at %j, the notice is due: %s", (acceptedAt, isDue) =>
  expect(isNoticeDue(acceptedAt, now)).toBe(isDue),
);

test.each([
  ["five quick taps", [0, 900, 1800, 2700, 3600], true],
  ["a late fifth", [0, 900, 1800, 2700, 4200], false],
])("%s", (_name, times, isEnough) => {
  // An undefined result means that the taps were enough. Should that happen before the last tap,
  // counting starts again from noTaps, so only a sequence that is completed by its last tap ends
  // as undefined.
  const taps = times.reduce<Taps | undefined>(
    (before, time) => countTap(before ?? noTaps, now + time),
    noTaps,
  );
  expect(taps === undefined).toBe(isEnough);
});
