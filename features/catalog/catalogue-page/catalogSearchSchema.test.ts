import { expect, test } from "vitest";
import { readCatalogSearch } from "./catalogSearchSchema";

const category = "6f1c1f5e-3a52-4a0e-9d5b-0c6a4d1b2e3f";
const rejected = { show_map: false };

test.each([
  ["a text, trimmed", { q: " ciné " }, { q: "ciné" }],
  ["a text that reads as a number", { q: 1789 }, { q: "1789" }],
  ["a text that reads as a yes", { q: true }, { q: "true" }],
  ["a wrong list, alone", { q: "a", cat: ["x"], type: ["url"] }, { q: "a", type: ["url"] }],
  ["categories", { cat: [category] }, { cat: [category] }],
  ["foreign keys", { q: "a", queryID: "1" }, { q: "a" }],
  ["a point", { lat: 1, lng: 2, radius: "far" }, { lat: 1, lng: 2 }],
  ["an area", { lat: 1, lng: 2, bounds: "1,2,3,4" }, { lat: 1, lng: 2, bounds: "1,2,3,4" }],
  ["a region", { province: "84" }, { province: "84" }],
  ["a region that reads as a number", { province: 11 }, { province: "11" }],
  ["an unknown region", { q: "a", province: "99" }, rejected],
  ["half a point", { q: "a", lat: 1 }, rejected],
  ["a radius and an area", { lat: 1, lng: 2, radius: 5, bounds: "1,2,3,4" }, rejected],
  ["a wrong switch", { q: "a", show_map: "yes" }, rejected],
])("%s", (_, search, read) =>
  expect(JSON.parse(JSON.stringify(readCatalogSearch(search)))).toEqual(read),
);
