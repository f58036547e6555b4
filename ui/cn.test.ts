/*
 * Checks the project's short table of utilities against the full list of tailwind-merge. It
 * gathers the utilities found in the component sources, adds a fixed list of common ones, and
 * merges them in pairs with both cn and the full merger. A pair with two different results means
 * that the table lacks a group or a conflict, or has one too many. The folders are read relative
 * to the working directory, so the test has to run from the directory that holds them.
 */
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { extendTailwindMerge } from "tailwind-merge";
import { expect, test } from "vitest";
import { cn } from "./cn";

const textStyles = ["subtitle", "large", "body", "caption", "note", "button"];
/**
 * The object stands for prefixed names such as "text-note"; the plain strings are whole class
 * names.
 */
const ourTextStyles = [{ text: textStyles }, "heading-1", "heading-2", "heading-3", "heading-4"];
/**
 * The full list does not know the project's own text styles as font sizes. A style added to
 * "font-size" in classGroups belongs here too, or the two mergers may disagree about it.
 */
const mergeWithAll = extendTailwindMerge({
  extend: { classGroups: { "font-size": ourTextStyles } },
});

// The editor has an event with the name of a utility.
const isEvent = (word: string) => word === "text-change";
/** Every utility that our components name, without its variants. */
const utilitiesInUse = () => {
  // Every word of a double-quoted string goes in, without its variants: "md:hover:p-4" becomes
  // "p-4". A colon inside brackets is no variant, so "md:[touch-action:pan-y]" keeps all that
  // follows "md:".
  const found = new Set<string>();
  for (const folder of ["ui", "frame", "shell", "features", "admin"])
    for (const name of readdirSync(folder, { recursive: true, encoding: "utf8" })) {
      // Names come as paths below the folder, because the listing is recursive, and so a test is
      // recognised by ".test." within the path.
      if (!name.endsWith(".tsx") || name.includes(".test.")) continue;
      for (const [, text = ""] of readFileSync(join(folder, name), "utf8").matchAll(/"([^"\n]+)"/g))
        for (const word of text.split(/\s+/)) found.add(word.replace(/^.*:(?![^[(]*[\])])/, ""));
    }
  // Keeps only real utilities: the merger reduces "p-4 p-4" to "p-4", but leaves a word that it
  // does not know standing twice.
  return [...found].filter((word) => !isEvent(word) && mergeWithAll(word, word) === word);
};

/** What the next screens will likely use: some of each common family. */
const commonUtilities = `
  block flex inline-flex grid hidden contents table table-cell table-auto table-fixed isolate
  collapse static absolute sticky z-10 -top-2 top-1/2 start-0 end-0 inset-0 inset-x-4 float-left
  clear-both p-4 px-2 ps-2 pe-2 pt-1 -mt-2 mx-auto ms-2 me-auto space-x-2 space-y-4 scroll-mt-4
  scroll-m-2 scroll-px-4 w-full w-1/2 w-[12rem] min-w-0 max-w-prose h-dvh max-h-[50vh] size-6
  aspect-video aspect-square flex-1 flex-auto flex-row flex-col-reverse flex-wrap grow grow-0
  shrink-0 basis-full order-first grid-cols-2 grid-cols-[auto_1fr] grid-flow-row auto-rows-fr
  col-span-2 col-start-1 col-end-3 row-span-full gap-2 gap-x-4 items-center items-baseline
  justify-between justify-self-end self-start content-center content-none content-['']
  place-items-center place-content-center place-self-end overflow-hidden overflow-x-auto
  overscroll-contain overscroll-y-none scroll-smooth snap-x snap-start snap-mandatory snap-always
  touch-none select-none pointer-events-none resize resize-none text-sm text-base text-9xl
  text-[14px] text-[#fff] text-primary text-white text-center text-justify text-nowrap
  text-balance text-ellipsis truncate line-clamp-2 leading-none leading-6 tracking-wide font-sans
  font-mono font-thin font-bold font-black italic uppercase antialiased tabular-nums indent-4
  underline overline no-underline underline-offset-4 decoration-dotted decoration-2
  decoration-primary list-disc list-none list-inside align-middle whitespace-pre-wrap break-words
  break-all wrap-anywhere break-inside-avoid hyphens-auto bg-white bg-black/50 bg-[#fff]
  bg-[url(/a.png)] bg-none bg-linear-to-r bg-cover bg-center bg-no-repeat bg-repeat-x bg-fixed
  bg-clip-text mix-blend-multiply from-primary from-10% via-white to-90% rounded rounded-full
  rounded-t-lg rounded-s-lg rounded-tl-none border border-2 border-t border-x-2 border-s
  border-[3px] border-red-500 border-b-red-500 border-x-transparent border-dashed border-none
  border-collapse divide-x divide-y-2 divide-dashed divide-neutral outline outline-2 outline-none
  outline-dashed outline-primary outline-offset-2 ring ring-2 ring-inset ring-primary
  ring-offset-2 shadow shadow-lg shadow-none shadow-primary drop-shadow-md opacity-50 fill-current
  stroke-2 stroke-current blur blur-sm grayscale brightness-50 contrast-125 saturate-50
  backdrop-blur-sm object-cover object-top cursor-pointer appearance-none accent-primary
  caret-primary will-change-transform transition transition-colors duration-200 ease-in-out
  delay-100 animate-spin origin-top-left translate-x-1/2 -translate-y-1/2 translate-2 rotate-45
  scale-95 scale-x-50 transform-gpu sr-only not-sr-only
`;

test("two utilities conflict here exactly when the whole list of utilities says so", () => {
  const utilities = [...new Set([...utilitiesInUse(), ...commonUtilities.trim().split(/\s+/)])];
  // Guards against a scan that finds too little, with which the comparison would pass without
  // testing much.
  expect(utilities.length).toBeGreaterThan(300);
  // One of each kind is enough: utilities that give way to each other are of one kind.
  const kinds: string[] = [];
  // Both orders must give way. "p-4" and "p-2" replace each other and are one kind; "px-2" after
  // "p-4" leaves both standing, so they are two kinds and the one-way conflict gets tested.
  for (const word of utilities)
    if (
      !kinds.some((kind) => mergeWithAll(kind, word) === word && mergeWithAll(word, kind) === kind)
    )
      kinds.push(word);
  // Each utility is put after one of every kind. The kinds are themselves among the utilities, so
  // two kinds meet in both orders.
  const differences = utilities.flatMap((word) =>
    kinds
      .filter((kind) => kind !== word && cn(kind, word) !== mergeWithAll(kind, word))
      .map((kind) => `${kind} ${word}`),
  );
  // Comparing the whole list shows every differing pair in one failure, written in the order in
  // which it was merged.
  expect(differences, "utilities that ui/classGroups.ts has to learn").toEqual([]);
});
