import { expect, test } from "vitest";
import { getCustomisationColor, isDarkColor, isLightColor } from "./customisationColor";

test.each([
  [true, "#212A85", "#212A85"],
  [true, null, "#fff"],
  [true, undefined, "#fff"],
  [false, "#212A85", "#fff"],
])("customisation %s with %s gives %s", (isEnabled, color, expected) => {
  expect(getCustomisationColor(isEnabled, color)).toBe(expected);
});

test.each([
  ["#fff", false],
  ["#000", true],
  ["#212A85", true],
  ["#00BDD7", false],
  ["#FFB700", false],
  ["rgb(33, 42, 133)", true],
  ["not a colour", false],
])("%s is dark: %s", (color, dark) => {
  expect(isDarkColor(color)).toBe(dark);
  expect(isLightColor(color)).toBe(!dark);
});
