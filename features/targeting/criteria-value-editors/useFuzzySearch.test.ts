// @vitest-environment happy-dom
import { act, renderHook } from "@testing-library/react";
import { expect, test } from "vitest";
import { useFuzzySearch } from "./useFuzzySearch";

/**
 * "B" is shorter than the usual minimum of two letters, so only an exact match finds it.
 */
const cities = ["Paris", "Lyon Part-Dieu", "Grenoble", "Télétravail", "B"].map((value) => ({
  value,
}));

// Results are compared in order: "PAR" begins Paris but stands five letters into "Lyon Part-Dieu",
// which scores 0.1 and comes second.
test.each([
  ["  ", "Paris, Lyon Part-Dieu, Grenoble, Télétravail, B"],
  ["PAR", "Paris, Lyon Part-Dieu"],
  ["teletravial", "Télétravail"],
  ["grnoble", "Grenoble"],
  ["b", "B"],
  ["xyz", ""],
])("a search for “%s” finds: %s", (text, found) => {
  const { result } = renderHook(() => useFuzzySearch(cities, ["value"]));
  act(() => result.current.setSearch(text));
  expect(result.current.results.map(({ item }) => item.value).join(", ")).toBe(found);
});
