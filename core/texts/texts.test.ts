import { expect, test } from "vitest";
import { capitalize } from "./capitalize";
import { formatFileSize } from "./formatFileSize";

test.each([
  [0, "en", "0 B"],
  [999, "fr", "999 o"],
  [1536, "en", "1.5 KB"],
  [1536, "fr", "1,5 Ko"],
  [1000, "en", "1.0 KB"],
  [999_999, "en", "1.0 MB"],
  [-2048, "fr", "-2,0 Ko"],
  [1e30, "en", "1,000,000.0 YB"],
])("%d bytes in %s are %s", (bytes, language, text) =>
  expect(formatFileSize(bytes, language)).toBe(text),
);

test("a capital, then small letters, accents included", () => {
  expect(capitalize("éTÉ")).toBe("Été");
  expect(capitalize("")).toBe("");
});
