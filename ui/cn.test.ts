import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { extendTailwindMerge } from "tailwind-merge";
import { expect, test } from "vitest";
import { cn } from "./cn";

const textStyles = ["subtitle", "large", "body", "caption", "note", "button"];
const ourTextStyles = [{ text: textStyles }, "heading-1", "heading-2", "heading-3", "heading-4"];
const mergeWithAll = extendTailwindMerge({
  extend: { classGroups: { "font-size": ourTextStyles } },
});

// The editor has an event with the name of a utility.
const isEvent = (word: string) => word === "text-change";
/** Every utility that our components name, without its variants. */
const utilitiesInUse = () => {
  const found = new Set<string>();
  for (const folder of ["ui", "shell", "features", "admin"])
    for (const name of readdirSync(folder, { recursive: true, encoding: "utf8" })) {
      if (!name.endsWith(".tsx") || name.includes(".test.")) continue;
      for (const [, text = ""] of readFileSync(join(folder, name), "utf8").matchAll(/"([^"\n]+)"/g))
        for (const word of text.split(/\s+/)) found.add(word.replace(/^.*:(?![^[(]*[\])])/, ""));
    }
  return [...found].filter((word) => !isEvent(word) && mergeWithAll(word, word) === word);
};

test("two utilities conflict here exactly when the whole list of utilities says so", () => {
  const utilities = utilitiesInUse();
  expect(utilities.length).toBeGreaterThan(300);
  // One of each kind is enough: utilities that give way to each other are of one kind.
  const kinds: string[] = [];
  for (const word of utilities)
    if (
      !kinds.some((kind) => mergeWithAll(kind, word) === word && mergeWithAll(word, kind) === kind)
    )
      kinds.push(word);
  const differences = utilities.flatMap((word) =>
    kinds
      .filter((kind) => kind !== word && cn(kind, word) !== mergeWithAll(kind, word))
      .map((kind) => `${kind} ${word}`),
  );
  expect(differences, "utilities that ui/classGroups.ts has to learn").toEqual([]);
});
