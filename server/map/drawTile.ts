/*
 * Draws one square of the world map as PNG bytes. Shapes come in fractions of the whole world;
 * those near the square are turned into its pixels and painted layer by layer, so the order of the
 * calls decides what stays visible. Finished pictures are kept and handed out again as the same
 * buffer, which callers must not change.
 */
import { Canvas } from "./Canvas";
import type { Box } from "./clip";
import { encodePng } from "./encodePng";
import { labelsAt, letterSpacing } from "./labels";
import { textShapes } from "./letters";
import { tileSize, type Point } from "./project";
import { shapes, type Shape } from "./shapes";

const colors = {
  water: [207, 226, 238],
  land: [247, 247, 243],
  town: [235, 234, 230],
  wood: [227, 238, 221],
  border: [196, 194, 210],
  casing: [226, 223, 216],
  road: [255, 255, 255],
  name: [79, 83, 104],
  quietName: [134, 138, 160],
} as const;

/** Twice as fine as its place on the page, for sharp screens. */
const density = 2;
const pictureSize = tileSize * density;

const draw = (zoom: number, column: number, row: number): Buffer<ArrayBuffer> => {
  const count = 2 ** zoom;
  const canvas = new Canvas(pictureSize, colors.water);
  // Sixteen page pixels, or 0.0625 of a tile, so that a thick line just outside the square still
  // paints the part that reaches in.
  const margin = 16 / tileSize;
  const box: Box = {
    left: (column - margin) / count,
    top: (row - margin) / count,
    right: (column + 1 + margin) / count,
    bottom: (row + 1 + margin) / count,
  };
  // At zoom 1 in column 1, an x of 0.75 becomes (0.75 * 2 - 1) * 512 = 256, the middle of the
  // picture.
  const here = (all: readonly Shape[]) =>
    all
      .filter(
        ({ left, top, right, bottom }) =>
          left < box.right && right > box.left && top < box.bottom && bottom > box.top,
      )
      .map(({ points }) =>
        points.map(([x, y]): Point => [
          (x * count - column) * pictureSize,
          (y * count - row) * pictureSize,
        ]),
      );

  canvas.fill(here(shapes.land), colors.land);
  if (zoom > 5) {
    canvas.fill(here(shapes.towns), colors.town);
    canvas.fill(here(shapes.woods), colors.wood);
  }
  canvas.stroke(here(shapes.borders), density, colors.border);
  // Stays at 1 up to zoom 7, is about 3.8 at zoom 10 and stops at 14 from zoom 13 on.
  const riverWidth = Math.min(14, Math.max(1, 1.7 ** (zoom - 7.5)));
  canvas.stroke(here(shapes.rivers), riverWidth * density, colors.water);
  canvas.fill(here(shapes.lakes), colors.water);
  if (zoom > 5) {
    const roads = here(shapes.roads);
    const width = Math.min(7, Math.max(1, (zoom - 4) * 0.6));
    // All casings go down before any road, so that no casing cuts through a road where two cross.
    canvas.stroke(roads, (width + 1.5) * density, colors.casing);
    canvas.stroke(roads, width * density, colors.road);
  }
  for (const { text, x, y, width, size, kind } of labelsAt(zoom)) {
    const [left, top] = [x - column * tileSize, y - row * tileSize];
    // A name 60 wide is still drawn with its middle 34 pixels outside the square, as its end
    // reaches in.
    if (Math.abs(left - tileSize / 2) > (tileSize + width) / 2 + 4) continue;
    if (Math.abs(top - tileSize / 2) > tileSize / 2 + size) continue;
    const letters = textShapes(
      text,
      [left * density, top * density],
      size * density,
      letterSpacing[kind],
    );
    // The first point is repeated because a stroke doesn't close its line by itself.
    canvas.stroke(
      letters.map((letter) => [...letter, letter[0]!]),
      2.5 * density,
      colors.land,
    );
    canvas.fill(letters, kind === "town" ? colors.name : colors.quietName);
  }
  return encodePng(canvas.pixels, pictureSize);
};

const drawn = new Map<string, Buffer<ArrayBuffer>>();
const mostKept = 600;

/** One square of the map as a PNG picture. Those asked for last are kept. */
export const drawTile = (zoom: number, column: number, row: number): Buffer<ArrayBuffer> => {
  const key = `${zoom}/${column}/${row}`;
  const tile = drawn.get(key) ?? draw(zoom, column, row);
  // Removing and setting the key moves it to the end of the map, so the first key is the one asked
  // for longest ago.
  drawn.delete(key);
  drawn.set(key, tile);
  if (drawn.size > mostKept) drawn.delete(drawn.keys().next().value!);
  return tile;
};
