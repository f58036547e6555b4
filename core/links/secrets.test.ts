import { expect, test } from "vitest";
import { withoutSecrets } from "./secrets";

const page = "https://app.example/redirect";
test.each([
  ["?to=/orders&page=2#last", true],
  ["?tokens=2&barcode=3&q=token", true],
  ["?token=abc", false],
  ["?a=1&Code=abc", false],
  ["#token=abc", false],
  ["?to=%2Fauth%2Freset-password%3Ftoken%3Dabc", false],
  ["?to=%252Fauth%252Fsso%253Fa%253D1%2526code%253Dabc", false],
])("other services may know %s: %s", (query, isKept) =>
  expect(withoutSecrets(page + query)).toBe(isKept ? page + query : page),
);
