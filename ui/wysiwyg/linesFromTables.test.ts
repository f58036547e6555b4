// @vitest-environment happy-dom
import { expect, test } from "vitest";
import { linesFromTables } from "./linesFromTables";

const table = (...rows: string[]) =>
  `<table>${rows.map((row) => `<tr>${row}</tr>`).join("")}</table>`;

/**
 * Takes out the plain table tags, so that the expected texts show only what was put into the
 * cells.
 */
const shape = (html: string) => linesFromTables(html).replace(/<\/?(table|tbody|tr|td)>/g, "");

// In the first case the blank cell between c and d stays as a gap, while the empty one at the end
// is cut off. In the second, two paragraphs in one cell make the row a layout, so its cells become
// blocks.
test.each<[what: string, pasted: string, lines: string]>([
  [
    "values, with a gap",
    table("<td>a</td><td><p><b>b</b></p></td>", "<td>c</td><td> </td><td>d</td><td></td>"),
    "<p>a | <b>b</b></p><p>c |   | d</p>",
  ],
  [
    "a layout",
    table("<td><p>a</p><p>b</p></td><td>c</td>", "<td></td>", "<td>d</td>"),
    "<div><p>a</p><p>b</p></div><div>c</div><p>d</p>",
  ],
  [
    "headings",
    "<table><thead><tr><th>a</th><th>b</th></tr></thead><tr><td>c</td><td>d</td></tr></table>",
    "<p>a | b</p><p>c | d</p>",
  ],
  ["no table", "<p>a</p>", "<p>a</p>"],
])("a pasted text with %s", (_what, pasted, lines) => {
  expect(shape(pasted)).toBe(lines);
});
