import { readdirSync, readFileSync } from "node:fs";
import { expect, test } from "vitest";

type Texts = { [key: string]: string | string[] | Texts };

const locales = "public/locales";
const read = (file: string): Texts => JSON.parse(readFileSync(`${locales}/${file}`, "utf8"));

// Languages have different plural forms: the text before the form is what must be there in both.
const keys = (texts: Texts, path = ""): string[] =>
  Object.entries(texts).flatMap(([key, value]) =>
    typeof value === "string" || Array.isArray(value)
      ? [`${path}${key}`.replace(/_(zero|one|two|few|many|other)$/, "")]
      : keys(value, `${path}${key}.`),
  );
const distinct = (texts: Texts) => [...new Set(keys(texts))].toSorted();

test.each(readdirSync(`${locales}/fr`))("%s says the same in French and English", (file) => {
  expect(distinct(read(`en/${file}`))).toEqual(distinct(read(`fr/${file}`)));
});

const sorted = (texts: Texts): Texts =>
  Object.fromEntries(
    Object.entries(texts)
      .toSorted(([a], [b]) => (a < b ? -1 : 1))
      .map(([key, text]) => [
        key,
        typeof text === "string" || Array.isArray(text) ? text : sorted(text),
      ]),
  );
const files = readdirSync(locales, { recursive: true, encoding: "utf8" });

// Texts that two branches add then rarely meet. `npm run format` sorts them.
test.each(files.filter((file) => file.endsWith(".json")))("%s is sorted by key", async (file) => {
  const text = `${JSON.stringify(sorted(read(file)), null, 2)}\n`;
  await expect(text).toMatchFileSnapshot(`../../${locales}/${file}`);
});
