/*
 * Asks a new app for map tiles and checks the picture, its size and the refusals.
 */
import { expect, test } from "vitest";
import { createApp } from "../app";
import { mapKey } from "./mapKey";

const get = (tile: string, key = mapKey) =>
  createApp().request(`/api/tiles/osm_bright/${tile}.png?api_key=${key}`);

test("a tile is a picture of its place", async () => {
  const size = async (tile: string) => {
    const answer = await get(tile);
    expect(answer.headers.get("Content-Type")).toBe("image/png");
    const picture = Buffer.from(await answer.arrayBuffer());
    expect(picture.subarray(1, 4).toString()).toBe("PNG");
    // Width and height follow the 8 bytes of signature and the 8 of the first chunk's length and
    // type; 512 is a tile of 256 at double density.
    expect([picture.readUInt32BE(16), picture.readUInt32BE(20)]).toEqual([512, 512]);
    return picture.length;
  };
  // The open sea is one colour, Paris is not.
  expect(await size("10/518/352")).toBeGreaterThan(4 * (await size("6/22/22")));
});

// Zoom 3 has 8 columns, 0 to 7, so column 8 is not found.
test.each([
  ["10/518/352", "wrong", 403],
  ["3/8/0", mapKey, 404],
  ["3/0/x", mapKey, 404],
])("tile %s with key %s answers %i", async (tile, key, status) =>
  expect((await get(tile, key)).status).toBe(status),
);
