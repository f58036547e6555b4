import { readdirSync, readFileSync } from "node:fs";
import { expect, test } from "vitest";

type Texts = { [key: string]: string | Texts };

const read = (language: string, file: string): Texts =>
  JSON.parse(readFileSync(`public/locales/${language}/${file}`, "utf8"));

// Languages have different plural forms: the text before the form is what must be there in both.
const keys = (texts: Texts, path = ""): string[] =>
  Object.entries(texts).flatMap(([key, value]) =>
    typeof value === "string"
      ? [`${path}${key}`.replace(/_(zero|one|two|few|many|other)$/, "")]
      : keys(value, `${path}${key}.`),
  );
const distinct = (texts: Texts) => [...new Set(keys(texts))].toSorted();

test.each(readdirSync("public/locales/fr"))("%s says the same in French and English", (file) => {
  expect(distinct(read("en", file))).toEqual(distinct(read("fr", file)));
});
