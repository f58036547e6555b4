import { readFile } from "node:fs/promises";
import { createLogger, resolveConfig } from "vite";
import { afterEach, expect, test, vi } from "vitest";
import { testSettings } from "../tests/testSettings";
import { publishSettings } from "./publishSettings";

afterEach(() => vi.unstubAllEnvs());

/** Begins a build with these settings, and gives its warnings. */
const beginBuild = async (settings: Record<string, string>) => {
  for (const [key, value] of Object.entries(settings)) vi.stubEnv(key, value);
  const warn = vi.fn();
  const customLogger = { ...createLogger(), warn };
  const plugins = [publishSettings()];
  await resolveConfig({ configFile: false, envDir: "tests", customLogger, plugins }, "build");
  return warn.mock.calls.flat();
};

test("a build stops on what would stop the start, and names all of it", () =>
  expect(
    beginBuild({ ...testSettings, APP_ENV: "", APP_API_URL: "api", APP_HELP_URL: "help" }),
  ).rejects.toThrow(/^Missing or malformed settings: APP_ENV, APP_API_URL, APP_HELP_URL$/));

test("a build without any setting says what it is good for", async () => {
  expect(await beginBuild({ APP_HELP_URL: "" })).toEqual([
    expect.stringContaining("local preview"),
  ]);
  expect(await beginBuild(testSettings)).toEqual([]);
});

test("a build warns of a mistyped name, and not of what only the phone app reads", async () => {
  const typed = { APP_SUPORT_EMAIL: "support@plenvo.example", APP_SUNSET_VERSIONS: "<3.0.0" };
  expect(await beginBuild({ ...testSettings, ...typed })).toEqual([
    expect.stringMatching(/: APP_SUPORT_EMAIL$/),
  ]);
});

test("the guide to a deployment names all that a build needs", async () => {
  const guide = await readFile("docs/deploy.md", "utf8");
  const lines = guide.matchAll(/^(APP_\w+)=(.*)$/gm);
  const settings = Object.fromEntries(Array.from(lines, ([, key, value]) => [key, value]));
  expect(await beginBuild(settings)).toEqual([]);
});
