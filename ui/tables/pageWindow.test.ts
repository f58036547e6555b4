/*
 * Checks both page windows by writing each as one line of text, the way the bar would read.
 */
import { expect, it } from "vitest";
import { shortPageWindow, widePageWindow, type PageEntry } from "./pageWindow";

const written = (pages: PageEntry[]) =>
  pages.map((page) => (page === "gap" ? "…" : page)).join(" ");

it.each([
  [10, 1, "1 2 … 10"],
  [10, 3, "1 2 3 4 … 10"],
  [10, 4, "1 … 3 4 5 … 10"],
  [10, 9, "1 … 8 9 10"],
  [3, 2, "1 2 3"],
  [1, 1, "1"],
  [0, 1, ""],
])("the short window of %i pages on page %i", (last, current, expected) => {
  expect(written(shortPageWindow(current, last))).toBe(expected);
});

// At an extremity of 4, page 4 of 20 (index 3) still opens up to the start, while page 5 (index 4)
// no longer does.
it.each([
  [20, 4, 1, "1 2 3 4 5 … 20"],
  [20, 5, 1, "1 … 4 5 6 … 20"],
  [20, 16, 1, "1 … 15 16 17 … 20"],
  [20, 17, 1, "1 … 16 17 18 19 20"],
  [8, 5, 1, "1 … 4 5 6 7 8"],
  [7, 4, 1, "1 2 3 4 5 … 7"],
  [6, 3, 1, "1 2 3 4 5 6"],
  [1, 1, 1, "1"],
  [20, 10, 2, "1 … 8 9 10 11 12 … 20"],
])(
  "the wide window of %i pages on page %i with %i neighbours",
  (count, page, siblings, expected) => {
    // Cases count from 1 and the window from 0, hence the shift both ways; gaps pass unchanged.
    const pages = widePageWindow({ current: page - 1, count, siblings, extremity: 4 });
    expect(written(pages.map((entry) => (entry === "gap" ? entry : entry + 1)))).toBe(expected);
  },
);
