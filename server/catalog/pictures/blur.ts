/*
 * Makes a tiny placeholder for a cover without rendering it. The seed gives a palette, a 9 by 6
 * grid is coloured from it, and the encoded string is kept in a map per palette, so later seeds
 * with the same palette skip the work.
 */
import { encode } from "blurhash";
import { paletteOf } from "./cover";
import type { Palette } from "./palettes";

const [columns, rows] = [9, 6];

/**
 * Needs the form #rrggbb: #ffab91 is cut into ff, ab and 91, giving 255, 171 and 145.
 */
const channels = (colour: string) =>
  [1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16));

const mix = (from: number[], to: number[], share: number) =>
  from.map((value, index) => value + ((to[index] ?? value) - value) * share);

const blurOf = ({ ground, main, light }: Palette): string => {
  const [from, to] = [channels(ground[0]), channels(ground[1])];
  const [thing, halo] = [channels(main), channels(light)];
  const pixels: number[] = [];
  for (let y = 0; y < rows; y++) {
    for (let x = 0; x < columns; x++) {
      const distance = Math.hypot((x - 4) / 1.4, y - 2.7);
      let colour = mix(from, to, (y + x * 0.2) / rows);
      if (y >= 5) colour = mix(colour, thing, 0.45);
      if (distance < 2) colour = mix(colour, halo, 0.35);
      if (distance < 1.3) colour = mix(colour, thing, 0.7);
      pixels.push(...colour.map(Math.round), 255);
    }
  }
  return encode(Uint8ClampedArray.from(pixels), columns, rows, 4, 3);
};

/**
 * Hits rest on object identity: paletteOf must hand back the same object.
 */
const blurs = new Map<Palette, string>();

/** The BlurHash of a cover, from the colours it is drawn with: ground, floor and the thing in the middle. */
export const coverBlur = (seed: number): string => {
  const palette = paletteOf(seed);
  const blur = blurs.get(palette) ?? blurOf(palette);
  blurs.set(palette, blur);
  return blur;
};
