/*
 * Composes a cover as an SVG string from one random stream. Palette, backdrop, side swap and
 * positions are drawn from it in turn, so the order of these calls decides what a seed looks like.
 */
import { createRandom } from "../../random";
import { backdrops } from "./backdrops";
import { drawings, type DrawingName } from "./drawings";
import { palettes, type Palette } from "./palettes";

export const coverSize = { width: 960, height: 640 };

/**
 * Repeats just the first draw of drawCover, which lets coverBlur learn the colours without
 * drawing.
 */
export const paletteOf = (seed: number): Palette => createRandom(seed).pick(palettes);

/**
 * Moves a drawing so that its y = 100 lands on floor: 512 with size 1.82 shifts it to 330, and 330
 * + 182 is 512.
 */
const place = (name: DrawingName, colours: Palette, x: number, floor: number, size: number) => `
  <ellipse cx="${x}" cy="${floor}" rx="${size * 84}" ry="${size * 11}" fill="${colours.deep}" opacity=".22"/>
  <g transform="translate(${x} ${floor - size * 100}) scale(${size})">${drawings[name](colours)}</g>`;

/** A still life: the first thing stands in the middle, the next two beside it. */
export const drawCover = (things: readonly DrawingName[], seed: number): string => {
  // The palette must stay the first draw from this stream, or paletteOf would name other colours
  // than the cover has.
  const random = createRandom(seed);
  const colours = random.pick(palettes);
  const backdrop = random.pick(backdrops);
  const [middle, left, right] = things;
  if (!middle) throw new Error("a cover needs something to show");
  const turned = random.next() < 0.5;
  const [first, second] = turned ? [right, left] : [left, right];
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 960 640" preserveAspectRatio="xMidYMid slice">
  <defs><linearGradient id="g" x2=".3" y2="1"><stop stop-color="${colours.ground[0]}"/><stop offset="1" stop-color="${colours.ground[1]}"/></linearGradient></defs>
  <path d="M0 0h960v640H0z" fill="url(#g)"/>${backdrop(colours, random)}
  ${first ? place(first, colours, random.between(224, 246), 492, 0.98) : ""}
  ${second ? place(second, colours, random.between(714, 736), 492, 0.98) : ""}
  ${place(middle, colours, 480, 512, 1.82)}</svg>`;
};
