import { readdirSync, readFileSync } from "node:fs";
import { expect, test } from "vitest";

type Texts = { [key: string]: string | Texts };

const pathsOf = (texts: Texts, start: string): string[] =>
  Object.entries(texts).flatMap(([key, value]) =>
    typeof value === "string"
      ? [start + key, start + key.replace(/_(zero|one|two|few|many|other)$/, "")]
      : pathsOf(value, `${start}${key}.`),
  );
const folder = "public/locales/fr";
const known = readdirSync(folder)
  .flatMap((file) =>
    pathsOf(JSON.parse(readFileSync(`${folder}/${file}`, "utf8")), file.replace(".json", ":")),
  )
  .join("\n");

const anyOf = (choices: string[]) => `(${choices.join("|")})`;
/** What a text in the code may stand for: its "${...}" is anything. */
const pattern = (text: string) =>
  text
    .split(/\$\{[^}]*(?:\}|$)/)
    .map((part) => part.replace(/[.*+?^${}()|[\]\\]/g, "\\$&"))
    .join(".+");

/** The keys that a file names and no group of texts has. */
const unknownKeys = (code: string) => {
  const hooks = [...code.matchAll(/useTranslation\(([^()]*)\)/g)].map(([, options = ""]) => {
    const [names = "", prefix = ""] = options.split("keyPrefix:");
    const namespaces = [...names.matchAll(/"([^"]+)"/g)].map(([, name = ""]) => name);
    const start = /["`](.+)["`]/.exec(prefix)?.[1];
    const groups = namespaces.length ? namespaces : [/^\w/.test(names) ? ".+" : "translation"];
    return `${anyOf(groups)}:${start ? pattern(`${start}.`) : ""}`;
  });
  // Where the function comes from elsewhere, so do its group and the beginning of its keys.
  const starts = hooks.length ? anyOf(hooks) : ".+[:.]";
  const calls = code.matchAll(/\b(t\(\s*|i18nKey=\{?)(?:"([^"]+)"|`([^`]+)`)/g);
  return [...calls].flatMap(([, call, plain, template = ""]) => {
    const key = pattern(plain ?? template);
    // <Translation> knows nothing of the file's own groups.
    const start = call?.startsWith("i18nKey") ? "translation:" : starts;
    const isWhole = key.includes(":") || key.startsWith(".+");
    const isKnown = new RegExp(`^${isWhole ? "" : start}${key}$`, "m").test(known);
    return isKnown ? [] : [plain ?? template];
  });
};

const layers = ["core", "ui", "frame", "shell", "features", "admin", "routes"];
const files = layers.flatMap((layer) =>
  readdirSync(layer, { recursive: true, encoding: "utf8" })
    .filter((name) => /(?<!\.test|\.generated)\.tsx?$/.test(name))
    .map((name) => `${layer}/${name}`),
);

test("every text that the code names is there", () => {
  const missing = files.flatMap((file) =>
    unknownKeys(readFileSync(file, "utf8")).map((key) => `${file}: ${key}`),
  );
  expect(missing).toEqual([]);
});
