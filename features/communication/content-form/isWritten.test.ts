/*
 * Checks that empty paragraphs, lists and spaces count as unwritten, while a letter or an image
 * doesn't.
 */
import { expect, test } from "vitest";
import { isWritten } from "./isWritten";

test.each([
  ["<p></p><p></p>", false],
  ["<p>&nbsp;</p><ul><li><p> </p></li></ul>", false],
  ["<p></p><p>a</p>", true],
  ['<p><img src="https://lumen.example/a.png"></p>', true],
])("%s", (html, expected) => {
  expect(isWritten(html)).toBe(expected);
});
