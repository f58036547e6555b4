import { Hono } from "hono";
import { setImmediate } from "node:timers/promises";
import { drawTile } from "../map/drawTile";
import { mapKey } from "../map/mapKey";
import { refuse } from "./errors";

let last: Promise<unknown> = Promise.resolve();

/** One tile at a time, with room for other requests between: a map asks for dozens at once. */
const inTurn = <Result>(draw: () => Result): Promise<Result> => {
  const next = last.then(() => setImmediate()).then(draw);
  last = next.catch(() => {});
  return next;
};

const number = "[0-9]{1,7}";

/** The squares of the map, at the path and with the key of the hosted tile service. */
export const tiles = new Hono().get(
  `/osm_bright/:zoom{${number}}/:column{${number}}/:name{${number}\\.png}`,
  async (c) => {
    if (c.req.query("api_key") !== mapKey) return refuse(c, 403, "default", "Invalid map key");
    const [zoom, column, row] = [
      c.req.param("zoom"),
      c.req.param("column"),
      c.req.param("name").replace(".png", ""),
    ].map(Number) as [number, number, number];
    if (zoom > 20 || column >= 2 ** zoom || row >= 2 ** zoom) return c.notFound();
    return c.body(await inTurn(() => drawTile(zoom, column, row)), 200, {
      "Content-Type": "image/png",
      "Cache-Control": "public, max-age=604800",
    });
  },
);
