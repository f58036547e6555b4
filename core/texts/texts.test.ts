import { expect, test } from "vitest";
import { capitalize } from "./capitalize";
import { formatFileSize } from "./formatFileSize";

test.each([
  [0, false, "0 B"],
  [1023, false, "1023 B"],
  [1536, false, "1.5 KiB"],
  [1536, true, "1.5 KB"],
  [1000, true, "1.0 KB"],
  [999_999, true, "1.0 MB"],
  [-2048, false, "-2.0 KiB"],
  [1e30, true, "1000000.0 YB"],
])("%d bytes (decimal: %s) are %s", (bytes, decimal, text) =>
  expect(formatFileSize(bytes, decimal)).toBe(text),
);

test("a capital, then small letters, accents included", () => {
  expect(capitalize("éTÉ")).toBe("Été");
  expect(capitalize("")).toBe("");
});
