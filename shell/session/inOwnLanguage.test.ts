import i18next from "i18next";
import { beforeAll, expect, test } from "vitest";
import { inOwnLanguage } from "./inOwnLanguage";

beforeAll(() => i18next.init({ lng: "fr", supportedLngs: ["fr", "en"], fallbackLng: "fr" }));

const person = (id: string, language: string | null) => ({
  id,
  preferences: { properties: { language } },
});

test("a person's own language holds from their entry until another is picked", async () => {
  expect(await inOwnLanguage(person("ada", "en"), "in")).toBe("in");
  expect(i18next.language).toBe("en");
  await i18next.changeLanguage("fr");
  await inOwnLanguage(person("ada", "en"), "in");
  expect(i18next.language).toBe("fr");

  await inOwnLanguage(person("bob", "en"), "in");
  expect(i18next.language).toBe("en");
  // Neither an unknown language nor none at all changes what the browser asked for.
  for (const [id, language] of [
    ["cleo", "de"],
    ["dan", null],
  ] as const) {
    await inOwnLanguage(person(id, language), "in");
    expect(i18next.language).toBe("en");
  }
});
