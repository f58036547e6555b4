// @vitest-environment happy-dom
import { renderHook } from "@testing-library/react";
import i18next from "i18next";
import { initReactI18next } from "react-i18next";
import { beforeAll, expect, test } from "vitest";
import { applyPercentDiscount } from "./applyPercentDiscount";
import { formatMoney } from "./money";
import { useFormatMoney } from "./useFormatMoney";

beforeAll(() => i18next.use(initReactI18next).init({ lng: "en", resources: { en: {}, fr: {} } }));

test.each([
  [1500, undefined, "€15"],
  [1500, true, "€15.00"],
  [1550, undefined, "€15.50"],
  [0, undefined, "€0"],
  [-0, true, "€0.00"],
  [-1500, undefined, "-€15"],
])("%d cents (decimals forced: %s) read %s", (amount, force, text) =>
  expect(renderHook(() => useFormatMoney("")).result.current(amount, null, force)).toBe(text),
);

test("cents are always written whole, as the language writes money", () => {
  const written = (language: string) =>
    [1500, 1050, 1555].map((cents) => formatMoney(cents, language));
  expect(written("en")).toEqual(["€15", "€10.50", "€15.55"]);
  expect(written("fr")).toEqual(["15\u00a0€", "10,50\u00a0€", "15,55\u00a0€"]);
});

test("discounts round as the server does", () => {
  const cases = [
    [1999, 15, 1699],
    [999, 50, 499],
    [700, 30, 489],
    [3000, 33, 2009],
    [1234, 0, 1234],
    [1234, 100, 0],
  ] as const;
  for (const [amount, percent, left] of cases)
    expect(applyPercentDiscount(amount, percent)).toBe(left);
});
