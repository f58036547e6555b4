// @vitest-environment node
import { expect, test } from "vitest";
import { createApp } from "../app";
import { mapKey } from "./mapKey";

const get = (tile: string, key = mapKey) =>
  createApp().request(`/api/tiles/osm_bright/${tile}.png?api_key=${key}`);

test("a tile is a picture with the names and ground of its place", async () => {
  const paris = await get("10/518/352");
  expect(paris.headers.get("Content-Type")).toBe("image/svg+xml");
  expect(await paris.text()).toMatch(/class="land".*>Paris</);
  expect(await (await get("6/28/22")).text()).not.toContain("<text");
});

test.each([
  ["10/518/352", "wrong", 403],
  ["3/8/0", mapKey, 404],
  ["3/0/x", mapKey, 404],
])("tile %s with key %s answers %i", async (tile, key, status) =>
  expect((await get(tile, key)).status).toBe(status),
);
