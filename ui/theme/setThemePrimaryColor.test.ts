// @vitest-environment happy-dom
import { expect, test } from "vitest";
import { contrast, parseColor, type Rgb } from "./color";
import { setThemePrimaryColor } from "./setThemePrimaryColor";

const variable = (name: string) =>
  document.documentElement.style
    .getPropertyValue(`--color-${name}`)
    .split(" ")
    .map(Number) as unknown as Rgb;

test.each(["#00BDD7", "#212A85", "#FFB700", "#0078e1", "#f00000", "#fff", "rgb(0, 0, 0)"])(
  "texts on and in the company colour %s stay readable",
  (color) => {
    setThemePrimaryColor(color);
    expect(variable("primary-DEFAULT")).toEqual(parseColor(color));
    expect(contrast(variable("on-primary"), variable("primary-DEFAULT"))).toBeGreaterThan(4.5);
    expect(contrast(variable("primary-dark"), variable("primary-lightest"))).toBeGreaterThan(4.5);
  },
);

test("no colour, or a text that is none, gives the style sheet's own colours back", () => {
  setThemePrimaryColor("#212A85");
  setThemePrimaryColor("blue-ish");
  expect(document.documentElement.style.length).toBe(0);
});
