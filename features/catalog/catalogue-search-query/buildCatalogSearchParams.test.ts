import { expect, test } from "vitest";
import { cities } from "../../../server/catalog/data/cities";
import type { CatalogSearch } from "../catalogue-page/catalogSearchSchema";
import { buildCatalogSearchParams } from "./buildCatalogSearchParams";
import polygons from "./polygones.compressed";

const rules = (on: boolean) => ({ enableReRanking: on, enableRules: on });
const bounds = "48.1,2.1,48.9,2.9";
const box = { insideBoundingBox: [[48.1, 2.1, 48.9, 2.9]] };
const brittany = polygons.find(({ c }) => c === "53")?.p;

test.each<[string, CatalogSearch, object]>([
  ["nothing", {}, { facetFilters: [], ...rules(true) }],
  ["a text", { q: "sport" }, { query: "sport", ...rules(true) }],
  [
    "kinds of offers, any of which will do",
    { type: ["url", "promo_code"] },
    {
      facetFilters: [["types:BASE", "types:URL", "types:COUPON_CLAIMABLE", "types:COUPON_PUBLIC"]],
    },
  ],
  [
    "filters that must all hold",
    { internaloffer: "c", cat: ["a", "b"], type: ["ticket"] },
    {
      facetFilters: [
        ["types:TICKET"],
        ["categoriesIds:a", "categoriesIds:b"],
        "internalForCatalogIds:c",
      ],
    },
  ],
  [
    "a point with a radius",
    { lat: 48.85, lng: 2.35, radius: 50 },
    { aroundLatLng: "48.85, 2.35", aroundRadius: 50_000, ...rules(false) },
  ],
  [
    "a region",
    { province: "53", lat: 48.2, lng: -2.9 },
    { insidePolygon: brittany, ...rules(false) },
  ],
  ["a broken area, which the index would refuse", { lat: 1, lng: 2, bounds: "x" }, rules(true)],
  ["a region that nobody drew", { province: "99" }, rules(true)],
  [
    "the area of a map",
    { show_map: true, bounds, lat: 48.5, lng: 2.5 },
    { ...box, hitsPerPage: 1000, ...rules(false) },
  ],
])("%s", async (_name, search, expected) => {
  const params = await buildCatalogSearchParams(search, undefined, "me");
  expect(params).toMatchObject({ userToken: "me", clickAnalytics: true, ...expected });
});

test("on a map, the area holds and not the region's outline", async () => {
  const search = { show_map: true, bounds, lat: 48.5, lng: 2.5, province: "11" };
  const params = await buildCatalogSearchParams(search, "subventionSchemaIds:a", "me");
  expect(params).toMatchObject({ ...box, filters: "subventionSchemaIds:a" });
  expect(params).not.toHaveProperty("insidePolygon");
});

test("a map that doesn't know its area yet asks nothing", async () => {
  expect(await buildCatalogSearchParams({ show_map: true, q: "a" }, null, "me")).toBeUndefined();
});

const isInside = (ring: number[], lat: number, lng: number) => {
  const points = ring.flatMap((value, i) => (i % 2 ? [] : [[value, ring[i + 1] ?? 0] as const]));
  return points.reduce((inside, [latA, lngA], i) => {
    const [latB, lngB] = points.at(i - 1) ?? [0, 0];
    const isCrossed =
      latA > lat !== latB > lat && lng < ((lngB - lngA) * (lat - latA)) / (latB - latA) + lngA;
    return isCrossed ? !inside : inside;
  }, false);
};

test("every city lies in its own region and no other", () => {
  for (const [name, , region, lat, lng] of cities) {
    const found = polygons.filter(({ p }) => p.some((ring) => isInside(ring, lat, lng)));
    expect([name, ...found.map(({ c }) => c)]).toEqual([name, region]);
  }
});
