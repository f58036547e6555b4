import { expect, test } from "vitest";
import { textCell } from "./cells";

test.each([
  ["=1+1", "'=1+1"],
  ["+33 6 12 34 56 78", "'+33 6 12 34 56 78"],
  ["\0=1+1", "'=1+1"],
  ["\u0001\0@SUM(A1)", "'@SUM(A1)"],
  ["\t=1+1", "'\t=1+1"],
  ["Anne-Marie", "Anne-Marie"],
  ["3 rue\n=", "3 rue\n="],
])("%j is exported as %j", (text, cell) => expect(textCell(text)).toBe(cell));
