import { expect, test } from "vitest";
import { isAcceptedFile } from "./fileKinds";

const png = new Uint8Array([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]);
const oldOffice = "\xD0\xCF\x11\xE0\xA1\xB1\x1A\xE1";
const latin1 = (text: string) => Uint8Array.from(text, (letter) => letter.charCodeAt(0));
const locked = latin1(`${oldOffice}${"EncryptedPackage".split("").join("\0")}\0`);
const pictures = "image/png, image/jpeg";

test.each([
  ["a picture", png, "a.PNG", "image/png", pictures, true],
  ["a type that the browser doesn't know", png, "a.png", "", pictures, true],
  ["a wildcard", png, "a.png", "image/png", "image/*", true],
  ["an extension", png, "a.png", "image/png", ".png", true],
  ["no rule", "anything", "notes.xyz", "", "", true],
  ["another type", "%PDF-1.7", "a.pdf", "application/pdf", pictures, false],
  ["a page named as a picture", "<script>", "a.png", "image/png", pictures, false],
  ["a page with a picture's type", "<script>", "a.html", "text/html", pictures, false],
  ["a PDF named as a picture, without a rule", "%PDF-1.7", "a.png", "image/png", "", false],
  ["a workbook with a password", locked, "a.xlsx", "", ".xlsx", true],
  ["an old workbook named as a new one", latin1(oldOffice), "a.xlsx", "", ".xlsx", false],
  ["a workbook with a password named as a picture", locked, "a.png", "", "", false],
  ["rich text from a word processor", "{\\rtf1", "a.doc", "application/msword", ".doc", true],
  ["rich text named as a workbook", "{\\rtf1", "a.xls", "", ".xls", false],
])("%s", async (_case, content, name, type, accept, expected) => {
  expect(await isAcceptedFile(new File([content], name, { type }), accept)).toBe(expected);
});
