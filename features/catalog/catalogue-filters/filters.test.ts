import { expect, test } from "vitest";
import type { CatalogSearch } from "../catalogue-page/catalogSearchSchema";
import { countActiveFilters, isEmptyCatalogSearch } from "./activeFilters";
import { inRegion, nowhere, toggled, withoutChosenPlace } from "./filterChanges";

const point = { lat: 48.8, lng: 2.3 };

test.each<[CatalogSearch, number, boolean]>([
  [{}, 0, true],
  [{ q: "  ", cat: [], show_map: true }, 0, true],
  [{ q: "sport" }, 0, false],
  [{ ...point, bounds: "1,2,3,4" }, 0, false],
  [{ cat: ["a", "b"], type: ["url"], ...point, radius: 50 }, 4, false],
  [{ ...inRegion("53"), internaloffer: "c", sort: "newest" }, 3, false],
])("%j has %i filters", (search, count, isEmpty) => {
  expect(countActiveFilters(search)).toBe(count);
  expect(isEmptyCatalogSearch(search)).toBe(isEmpty);
});

test.each([
  [undefined, undefined, ["x"]],
  [["a", "x"], undefined, ["a"]],
  [["x"], undefined, undefined],
  [["x", "a"], "add", ["a", "x"]],
  [["a"], "indeterminate", ["a"]],
  [["a"], "remove", ["a"]],
] as const)("%j, wish %s: %j", (values, wish, expected) => {
  expect(toggled<string>(values, "x", wish)).toEqual(expected);
});

test("a region brings its centre and drops the place before; an unknown one is no place", () => {
  expect(inRegion("53")).toEqual({ ...nowhere, province: "53", lat: 48.202047, lng: -2.932381 });
  expect(inRegion("99")).toEqual(nowhere);
});

test("taking the place off a map keeps its area", () => {
  const area = { ...point, bounds: "1,2,3,4" };
  expect(withoutChosenPlace({ ...area, province: "11" })).toEqual({ ...nowhere, ...area });
  expect(withoutChosenPlace({ ...point, radius: 5 })).toEqual(nowhere);
});
