// @vitest-environment happy-dom
import i18next from "i18next";
import { beforeEach, expect, test, vi } from "vitest";

const texts: Record<string, unknown> = {
  "/locales/en/common.json": {
    hello: "Hello {{name}}, <b>welcome</b>",
    nested: '{{name}}: $t(common:rows, {"count": {{n}}})',
    rows_one: "{{count}} row",
    rows_other: "{{count}} rows",
    day: "{{date, date(format: 'L')}}",
    price: "{{amount, currency}} / {{amount, currency(format: short)}}",
    soon: "{{date, date_relative}}",
    other: "{{value, escapeValue}}",
  },
  "/locales/fr/common.json": {
    frenchOnly: "Bonjour !",
    day: "{{date, date(format: 'L')}}",
    price: "{{amount, currency}}",
    rows_one: "{{count}} ligne",
    rows_other: "{{count}} lignes",
    places_many: "{{count}} de places",
    places_other: "{{count}} places",
  },
};

const requested: string[] = [];
beforeEach(() => {
  vi.resetModules();
  localStorage.clear();
  requested.length = 0;
  vi.stubGlobal("fetch", async (url: string) => {
    requested.push(url);
    return Response.json(texts[url.split("?")[0]!] ?? {});
  });
});

const start = async (language: string) => {
  localStorage.setItem("interfaceLanguage", language);
  const { i18nSetup } = await import("./setup");
  await i18nSetup();
  await i18next.loadNamespaces("common");
};

test("values are text, while texts nested by the text itself still work", async () => {
  await start("en");
  expect(i18next.t("common:hello", { name: "$t(common:rows) {{n}} <i>&" })).toBe(
    "Hello $t(common:rows) {{n}} <i>&, <b>welcome</b>",
  );
  expect(i18next.t("common:nested", { name: "$t(x)", n: 3 })).toBe("$t(x): 3 rows");
});

test("formatters follow the language; what isn't a date passes unchanged", async () => {
  await start("en");
  const date = new Date(2024, 2, 5);
  expect(i18next.t("common:day", { date })).toBe("03/05/2024");
  expect(i18next.t("common:price", { amount: 990 })).toBe("€9.90 / €10");
  expect(i18next.t("common:day", { date: "no date" })).toBe("no date");
  expect(i18next.t("common:soon", { date: new Date() })).toMatch(/^in /);
  expect(i18next.t("common:other", { value: 5 })).toBe("5");
  expect(requested.filter((url) => url.includes("/fr/"))).toEqual([]);
  const { addFallbackTexts } = await import("./setup");
  await addFallbackTexts();
  expect(i18next.t("common:frenchOnly")).toBe("Bonjour\u00a0!");
  await i18next.changeLanguage("fr");
  expect(i18next.t("common:day", { date })).toBe("05/03/2024");
  expect(i18next.t("common:price", { amount: 990 })).toBe("9,90\u00a0€");
  expect(document.documentElement.lang).toBe("fr");
});

test("whole millions, a plural of their own in French, read like any many", async () => {
  await start("fr");
  expect(i18next.t("common:rows", { count: 2_000_000 })).toBe("2000000 lignes");
  expect(i18next.t("common:places", { count: 2_000_000 })).toBe("2000000 de places");
});

test("a visitor whose languages are all unknown reads French", async () => {
  vi.stubGlobal("navigator", { languages: ["de-DE"], language: "de-DE" });
  await start("nl");
  expect(i18next.language).toBe("fr");
});

test("an unsupported stored language gives way to the browser's", async () => {
  vi.stubGlobal("navigator", { languages: ["en-GB"], language: "en-GB" });
  await start("de");
  expect(i18next.language).toBe("en");
  expect(localStorage.getItem("interfaceLanguage")).toBe("en");
  expect(requested).toContain("/locales/en/core.json?v=3.49.0");
});

test("a text that isn't there is reported, unless its group still loads", async () => {
  const report = vi.spyOn(console, "error").mockImplementation(() => undefined);
  await start("en");
  i18next.t("catalog:later");
  i18next.t("common:hallo", { defaultValue: "Hello" });
  expect(report).not.toHaveBeenCalled();
  i18next.t("common:hallo");
  expect(report).toHaveBeenCalledExactlyOnceWith("Missing text: common:hallo");
});
