/*
 * Tries sortFiles at the edges of its rules, with 9, 10, 20 and 21 bytes against limits of 10 and
 * 20.
 */
import { expect, test } from "vitest";
import { sortFiles } from "./sortFiles";

/**
 * Has no media type, so the name's ending counts: a.png is refused although its content starts
 * like a PDF.
 */
const pdf = (size: number, name = "a.pdf") => new File(["%PDF-".padEnd(size)], name);
const rules = { accept: "application/pdf", minSize: 10, maxSize: 20, maxFileCount: 2 };

test.each([
  ["both limits are allowed", [pdf(10), pdf(20)], 2, []],
  ["every reason counts", [pdf(21, "a.png")], 0, [["file-invalid-type", "file-too-large"]]],
  ["good files pass beside bad ones", [pdf(9), pdf(10)], 1, [["file-too-small"]]],
  [
    "too many refuse them all",
    [pdf(10), pdf(10), pdf(10)],
    0,
    [["too-many-files"], ["too-many-files"], ["too-many-files"]],
  ],
])("%s", async (_case, files, count, codes) => {
  const { accepted, rejected } = await sortFiles(files, rules);
  expect(accepted).toHaveLength(count);
  expect(rejected.map((rejection) => rejection.codes)).toEqual(codes);
});
