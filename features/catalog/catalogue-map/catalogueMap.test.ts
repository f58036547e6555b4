import { expect, test } from "vitest";
import type { CatalogSearch } from "../catalogue-page/catalogSearchSchema";
import { clusterRadiusForZoom, clustersIn, createClusterIndex } from "./clusters";
import {
  boundsToSearchParam,
  isSimilarBounds,
  parseBoundsSearchParam,
  type Bounds,
} from "./mapBounds";
import { campaignsInBounds, campaignsToGeoFeatures, type MapCampaign } from "./mapPoints";
import { mapSearchParams, openingView, visibleAreaParams } from "./mapView";

const box = (south: number, west: number, north: number, east: number): Bounds => ({
  south,
  west,
  north,
  east,
});

test("an area is written with five decimals and read back", () => {
  const text = boundsToSearchParam(box(48.815573, 2.224224, 48.902146, 2.46992));
  expect(text).toBe("48.81557,2.22422,48.90215,2.46992");
  expect(parseBoundsSearchParam(text)).toEqual(box(48.81557, 2.22422, 48.90215, 2.46992));
  expect(boundsToSearchParam(box(1, 2, Number.NaN, 4))).toBeUndefined();
});

test.each([undefined, "", "1,2,3", "1,2,3,4,5", "1,2,x,4", "1,2,,4", "1,2,91,4"])(
  "%s is no area",
  (text) => expect(parseBoundsSearchParam(text)).toBeUndefined(),
);

test.each([
  ["the same", box(0, 0, 10, 10), box(0, 0, 10, 10), true],
  ["far larger", box(0, 0, 10, 10), box(0, 0, 16, 25), false],
  ["just two fifths in common", box(0, 0, 10, 10), box(0, 6, 10, 16), true],
  ["less in common", box(0, 0, 10, 10), box(0, 6.1, 10, 16.1), false],
  ["inside, a quarter as large", box(0, 0, 10, 10), box(0, 0, 5, 5), true],
  ["inside, smaller still", box(0, 0, 10, 10), box(0, 0, 5, 4.9), false],
  ["side by side", box(0, 0, 10, 10), box(0, 10, 10, 20), false],
  ["unknown", box(0, 0, 10, 10), undefined, false],
])("areas that are %s: similar is %s", (_, visible, searched, result) =>
  expect(isSimilarBounds(visible, searched)).toBe(result),
);

const region = { lat: 48.2, lng: -2.93, province: "53" };
const capital = { center: { lat: 48.8566, lng: 2.3522 }, zoom: 10, duration: 1 };

test.each<[string, CatalogSearch, ReturnType<typeof openingView>]>([
  ["its area", { lat: 1, lng: 2, bounds: "1,2,3,4" }, { bounds: box(1, 2, 3, 4) }],
  ["its region", region, { center: { lat: 48.2, lng: -2.93 }, zoom: 9, duration: 3 }],
  ["the capital without a place", {}, capital],
  ["the capital with a radius", { lat: 45, lng: 4, radius: 50 }, capital],
  ["the capital with a broken area", { lat: 45, lng: 4, bounds: "1,2" }, capital],
])("a map opens on %s", (_, search, view) => expect(openingView(search)).toEqual(view));

const view = { center: { lat: 46, lng: 3 }, bounds: box(45, 2, 47, 4) };

test.each<[string, CatalogSearch, CatalogSearch]>([
  ["the first view", { q: "ciné", lat: 1, lng: 2, radius: 5 }, { q: "ciné", province: "" }],
  ["a region's first view", region, { province: "53" }],
  ["a broken area's first view", { lat: 1, lng: 2, bounds: "x" }, { province: "" }],
])("%s becomes the searched area", (_, search, rest) =>
  expect(mapSearchParams(search, view)).toEqual({
    lat: 46,
    lng: 3,
    bounds: "45,2,47,4",
    radius: undefined,
    ...rest,
  }),
);

test("later moves leave the searched area alone until it is asked for", () => {
  const search = { lat: 1, lng: 2, bounds: "1,2,3,4", province: "53" };
  expect(mapSearchParams(search, view)).toMatchObject({ lat: 1, lng: 2, bounds: "1,2,3,4" });
  expect(visibleAreaParams(search, view)).toMatchObject({
    lat: 46,
    lng: 3,
    bounds: "45,2,47,4",
    province: undefined,
  });
  const near = { ...search, bounds: "45,2,47,4.5" };
  expect(visibleAreaParams(near, view).province).toBe("53");
});

const campaign = (objectID: string, ...places: [number, number][]): MapCampaign => ({
  objectID,
  name: objectID,
  campaignThumbnailUrl: null,
  brandLogoUrl: null,
  types: [],
  categories: [],
  _geoloc: places.map(([lat, lng]) => ({ lat, lng })),
});

test("only points of sale in the area count, its edges included", () => {
  const campaigns = [campaign("a", [45, 2], [44, 2]), campaign("b", [10, 10]), campaign("c")];
  expect(campaignsInBounds(campaigns, view.bounds)).toEqual([campaign("a", [45, 2])]);
  expect(campaignsInBounds(campaigns, undefined)).toEqual([]);
});

test("points at one address are spread around it", () => {
  const points = campaignsToGeoFeatures(
    Array.from({ length: 9 }, (_, i) => campaign(`${i}`, [48, 2])),
  );
  const offset = (i: number) =>
    points[i]!.geometry.coordinates.map((degrees, axis) => degrees - [2, 48][axis]!);
  expect(points[0]).toMatchObject({ id: "0-0", geometry: { coordinates: [2, 48] } });
  const close = (i: number, east: number, north: number) => {
    expect(offset(i)[0]).toBeCloseTo(east, 7);
    expect(offset(i)[1]).toBeCloseTo(north, 7);
  };
  close(1, 0.00014142, 0.00014142);
  close(2, 0.0004, 0);
  close(8, 0, 0.0016);
});

test.each([
  [6.5, 100],
  [7, 80],
  [10, 60],
  [13, 40],
  [15, 30],
  [18, 30],
])("at zoom %d points within %d pixels join", (zoom, radius) =>
  expect(clusterRadiusForZoom(zoom)).toBe(radius),
);

test("near points join from afar and part from near", () => {
  const points = campaignsToGeoFeatures([
    campaign("a", [48.85, 2.35]),
    campaign("b", [48.86, 2.36]),
    campaign("c", [43.3, 5.37]),
  ]);
  const index = createClusterIndex(points, 8);
  const france = box(41, -5, 51, 10);
  const counts = (zoom: number) =>
    clustersIn(index, france, zoom)
      .map(({ properties }) => ("point_count" in properties ? properties.point_count : 1))
      .toSorted((a, b) => a - b);
  expect(counts(6)).toEqual([1, 2]);
  expect(counts(14)).toEqual([1, 1, 1]);
  expect(clustersIn(index, box(43, 5, 44, 6), 14)).toHaveLength(1);
});
