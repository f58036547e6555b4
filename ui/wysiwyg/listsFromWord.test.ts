// @vitest-environment happy-dom
import { expect, test } from "vitest";
import { listsFromWord } from "./listsFromWord";

/**
 * The level stands in the mso-list style. The HTML parser reads the two conditional marks as
 * comments, and the marker is what lies between them.
 */
const point = (text: string, level: number, marker = "·") =>
  `<p class="MsoListParagraph" style="text-indent:-18pt;mso-list:l0 level${level} lfo1"><![if !supportLists]><span>${marker}<span>&nbsp;&nbsp;</span></span><![endif]>${text}</p>`;

/**
 * Drops classes, styles and leftover comments, so that only the nesting is compared.
 */
const shape = (html: string) =>
  listsFromWord(html).replace(/ (class|style)="[^"]*"|<!--.*?-->|\n/g, "");

// The markers "1." and "1)" give an ol, the dot a ul. A point that starts at level 2 opens two
// lists at once, the inner one directly in the outer.
test.each<[what: string, pasted: string, lists: string]>([
  [
    "points in points",
    point("a", 1) + point("b", 2, "1.") + point("c", 1),
    "<ul><li><p>a</p><ol><li><p>b</p></li></ol></li><li><p>c</p></li></ul>",
  ],
  [
    "two lists with a text between them",
    `<p>x</p>${point("a", 1, "1)")}<p>y</p>${point("b", 1)}`,
    "<p>x</p><ol><li><p>a</p></li></ol><p>y</p><ul><li><p>b</p></li></ul>",
  ],
  ["a list that begins within", point("a", 2), "<ul><ul><li><p>a</p></li></ul></ul>"],
  ["no list", "<p>1. a</p>", "<p>1. a</p>"],
])("a text of Word with %s", (_what, pasted, lists) => {
  expect(shape(pasted)).toBe(lists);
});
