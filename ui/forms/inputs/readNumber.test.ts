import { expect, test } from "vitest";
import { dropGroups } from "./dropGroups";
import { readNumber, type NumberKind } from "./readNumber";
import { writeNumber } from "./writeNumber";

const none = Number.NaN;

// What is typed or pasted, then what it means in English and in French.
const cases: Record<NumberKind, [text: string, en: number | null, fr?: number | null][]> = {
  money: [
    ["0,1", 0.1],
    ["0.29", 0.29],
    [",5", 0.5],
    ["12,", 12],
    ["1 234,56", 1234.56],
    ["1\u202f234,56\u00a0€", 1234.56],
    ["12,50 €", 12.5],
    ["€12.50", 12.5],
    ["12.50 EUR", 12.5],
    ["1.234,56", 1234.56],
    ["1,234.56", 1234.56],
    ["1.234.567", 1_234_567],
    ["-12,50", -12.5],
    ["−3", -3],
    ["-0", 0],
    ["9999999999999,99", 9_999_999_999_999.99],
    ["", null],
    ["  € ", null],
    // A lone group of three follows the language.
    ["1,234", 1234, none],
    ["1.234", none, 1234],
    // A grouped number that was typed on, or half deleted.
    ["1,2345", none],
    ["1,234,5", none],
    ["1,234,56", none],
    ["0,125", none],
    ["abc", none],
    ["1,2,3", none],
    ["1.23.456,7", none],
    ["--5", none],
    ["5-", none],
    [",", none],
    ["12e3", none],
    ["12k", none],
    ["999999999999999999", none],
  ],
  decimal: [
    ["38400", 38_400],
    ["38 400", 38_400],
    ["38,400.00", 38_400],
    ["38.400,00", 38_400],
    ["38,400", 38_400, 38.4],
    ["38.400", 38.4, 38_400],
    ["38,4000", none, 38.4],
    ["1.2345", 1.2345, none],
    ["33,5 %", 33.5],
  ],
  whole: [
    ["1,000", 1000],
    ["1.000", 1000],
    ["1 000", 1000],
    ["1,234,567", 1_234_567],
    ["12,5", 12],
    ["12.50", 12],
    ["-1,5", -1],
    ["1,2345", none],
    ["12 months", 12],
    ["12 months 3", none],
    ["3 ans", 3],
    ["many", none],
  ],
  months: [
    ["12,5", 12],
    ["12 months", 12],
    ["10 ans", none],
    ["1 year", none],
  ],
};

test.each(
  Object.entries(cases).flatMap(([kind, list]) =>
    list.flatMap(([text, en, fr = en]) => [
      [kind as NumberKind, text, "en", en] as const,
      [kind as NumberKind, text, "fr", fr] as const,
    ]),
  ),
)("as %s, %j in %s is %s", (kind, text, language, number) => {
  expect(readNumber(text, kind, language)).toBe(number);
});

test.each(["en", "fr"])("what a field writes in %s reads back as the same number", (language) => {
  for (const kind of ["money", "decimal", "whole"] as const)
    for (const value of [0, 1, 1000, -1234, 1_234_567, ...(kind === "whole" ? [] : [0.5, 1234.56])])
      for (const isGrouped of [true, false])
        expect(readNumber(writeNumber(value, kind, language, isGrouped), kind, language)).toBe(
          value,
        );
});

test.each<[before: string, after: string, kind: NumberKind, language: string, text: string]>([
  ["1,000", "1,00", "money", "en", "100"],
  ["1.000", "1.00", "money", "fr", "100"],
  ["1.000", "1.00", "whole", "en", "100"],
  ["38,400", "38,40", "decimal", "en", "3840"],
  ["1,234", "1,2345", "money", "en", "12345"],
  ["1,234,567", "1,234,56", "money", "en", "123456"],
  ["1,234.56", "1,34.56", "money", "en", "134.56"],
  // These still mean the same, or are decimals.
  ["1,234.56", "1,234.5", "money", "en", "1,234.5"],
  ["1,234", "1,234,", "money", "en", "1,234,"],
  ["1,234,", "1,234,5", "money", "en", "1,234,5"],
  ["1,234.", "1,234.5", "money", "en", "1,234.5"],
  ["12,50", "12,5", "money", "en", "12,5"],
  ["12,", "12,5", "money", "en", "12,5"],
  ["1234.", "1234.5", "whole", "en", "1234.5"],
  ["38.400", "38.40", "decimal", "en", "38.40"],
])("%s changed to %s by a key, as %s in %s, is %s", (before, after, kind, language, text) => {
  expect(dropGroups(before, after, kind, language)).toBe(text);
});
