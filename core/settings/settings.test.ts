// @vitest-environment happy-dom
import { afterEach, expect, test, vi } from "vitest";
import { testSettings } from "../../tests/testSettings";
import { getAppVersionStatus, versionSatisfies } from "./appVersion";
import { env } from "./env";
import { readPublished } from "./published";
import { parseSettings } from "./settings";

afterEach(() => vi.unstubAllGlobals());

const runOn = (name: string) =>
  vi.stubGlobal("Capacitor", { getPlatform: () => name, isNativePlatform: () => name !== "web" });

test("an error names the keys at fault and keeps their values to itself", () => {
  const record = { ...testSettings, APP_MIXPANEL_KEY: "", APP_API_URL: "secret-address" };
  expect(() => parseSettings(record)).toThrow(
    "Missing or malformed settings: APP_API_URL, APP_MIXPANEL_KEY",
  );
});

test("the API's addresses are web addresses, and a slash at the end does no harm", () => {
  const parse = (APP_API_URL: string) =>
    parseSettings({ ...testSettings, APP_API_URL }).APP_API_URL;
  expect(parse("https://api.example/api/")).toBe("https://api.example/api");
  expect(parse("https://api.example")).toBe("https://api.example");
  for (const address of ["api.example:8443/api", "https:/api.example", "ftp://api.example"])
    expect(() => parse(address)).toThrow("APP_API_URL");
});

test("any text turns the phone-app flag on; foreign keys are dropped", () => {
  const parse = (value: string) => parseSettings({ ...testSettings, APP_IS_MOBILE_NATIVE: value });
  expect(parse("false").APP_IS_MOBILE_NATIVE).toBe(true);
  expect(parse("").APP_IS_MOBILE_NATIVE).toBe(false);
  expect(parseSettings({ ...testSettings, OTHER: "x" })).not.toHaveProperty("OTHER");
});

test("return addresses follow the platform at each read", () => {
  expect(env.APP_WEBHOOK_URL).toBe(testSettings.APP_WEBHOOK_URL_WEB);
  runOn("ios");
  expect(env.APP_WEBHOOK_URL).toBe(testSettings.APP_WEBHOOK_URL_MOBILE);
});

test.each([
  ["3.33.0", "<3.33.1", true],
  ["3.49.0", "<3.33.1", false],
  ["3.34.2", ">=3.34.0 <3.35.0 || 1.x", true],
  ["3.34.2", ">= 3.34", true],
  [undefined, "<4.0.0", false],
  ["3.49", "<4.0.0", false],
  ["3.49.0", "soon", false],
  ["3.49.0", undefined, false],
])("version %s in range %s: %s", (version, range, result) =>
  expect(versionSatisfies(version, range)).toBe(result),
);

test("the phone app learns whether its version goes on; a browser asks nothing", async () => {
  const published = { APP_SUNSET_VERSIONS: "<4.0.0", APP_DEPRECATED_VERSIONS: "<5.0.0" };
  const request = vi.fn(async () => Response.json(published));
  vi.stubGlobal("fetch", request);
  expect(await getAppVersionStatus()).toBeUndefined();
  expect(request).not.toHaveBeenCalled();
  runOn("android");
  expect(await getAppVersionStatus()).toBe("sunset");
  published.APP_SUNSET_VERSIONS = "<1.0.0";
  expect(await getAppVersionStatus()).toBe("deprecated");
});

test("settings that are no record say so without quoting them", () => {
  const page = document.getElementById("settings")!;
  const published = page.textContent;
  for (const text of ['{"APP_KEY":secret}', "null", '"secret"']) {
    page.textContent = text;
    expect(() => readPublished(parseSettings)).toThrow(/^Malformed settings$/);
  }
  page.textContent = published;
});
