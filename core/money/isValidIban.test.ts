import { expect, test } from "vitest";
import { isValidIban } from "./isValidIban";

test.each([
  "FR1420041010050500013M02606",
  "fr76 3000 6000 0112 3456 7890 189",
  "DE89370400440532013000",
  "GB29NWBK60161331926819",
  "BE68539007547034",
  "CH9300762011623852957",
  "IT60X0542811101000000123456",
  "MT84MALT011000012345MTLCAST001S",
  "LC55HEMM000100010012001200023015",
])("%s is an account number", (iban) => {
  expect(isValidIban(iban)).toBe(true);
});

test.each([
  ["a wrong check digit", "FR1520041010050500013M02606"],
  ["two digits changed about", "DE89370400440532010300"],
  ["a digit less", "DE8937040044053201300"],
  ["letters where the country has digits", "BE685390075470AB"],
  ["a country without account numbers", "US64SVBKUS6S3300958879"],
  ["hyphens", "DE89-3704-0044-0532-0130-00"],
  ["nothing", ""],
])("%s is refused", (_fault, iban) => {
  expect(isValidIban(iban)).toBe(false);
});
