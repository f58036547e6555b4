/*
 * Draws the scenery behind a still life as SVG elements, for a canvas 960 wide and 640 high. Each
 * backdrop takes its colours from the palette it is given and returns a string, paints from back
 * to front, and ends with the floor or podium that things stand on. Chance comes only from the
 * Random passed in, so a generator in the same state gives the same picture. The order and number
 * of draws are therefore part of the result: one more draw changes what follows it, here and in
 * whatever the caller draws afterwards with the same generator.
 */
import type { Random } from "../../random";
import type { Palette } from "./palettes";

/**
 * The string holds bare elements without an svg root, which the caller has to supply. A function
 * may leave out random when nothing in it varies, as the niche and the rays do, and so use up no
 * draws.
 */
type Backdrop = (colours: Palette, random: Random) => string;

/**
 * Sixteen dots with four draws each, which is 64 draws before the podium is painted. They come
 * first in that backdrop, so its large disc covers part of them.
 */
const dots = (colours: Palette, random: Random) =>
  Array.from({ length: 16 }, () => {
    // The values are drawn from left to right, so reordering them would change the picture for a
    // given seed. The ranges keep a dot inside the canvas: at x = 930 with a radius of 11 it ends
    // at 941 of 960, and at y = 400 it ends at 411, above the floor at 450.
    const [x, y, r] = [random.between(30, 930), random.between(30, 400), random.between(3, 11)];
    // The main colour is left out, as the podium itself is painted with it.
    const fill = random.pick([colours.light, colours.accent, colours.soft]);
    return `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" opacity=".65"/>`;
  }).join("");

/**
 * The outline is drawn around its own origin, then scaled, then moved, since SVG applies the last
 * transform in the list first. So x and y stay canvas positions whatever the size. With the two
 * swapped, a cloud of size 0.8 meant for x = 800 would land at 640.
 */
const cloud = (x: number, y: number, size: number, fill: string) =>
  `<path transform="translate(${x} ${y}) scale(${size})" d="M-70 24a26 26 0 0 1 4-51 44 44 0 0 1 82-12 32 32 0 0 1 50 28 18 18 0 0 1 0 35z" fill="${fill}" opacity=".75"/>`;

/** What a still life stands in; the floor begins near y = 470 of 640. */
export const backdrops: readonly Backdrop[] = [
  // A niche on a stage
  (c) => `
    <path d="M262 500V300a218 218 0 0 1 436 0v200z" fill="${c.soft}" opacity=".75"/><path d="M306 500V306a174 174 0 0 1 348 0v194z" fill="${c.light}" opacity=".5"/>
    <path d="M0 478h960v162H0z" fill="${c.main}" opacity=".42"/><path d="M0 478h960v8H0z" fill="${c.light}" opacity=".4"/>`,
  // Hills under a low sun
  (c, random) => `
    <circle cx="${random.between(400, 560)}" cy="262" r="206" fill="${c.light}" opacity=".55"/><circle cx="480" cy="262" r="262" fill="${c.light}" opacity=".18"/>
    ${cloud(random.between(110, 210), random.between(90, 180), 1, c.light)}${cloud(random.between(740, 850), random.between(80, 190), 0.8, c.light)}
    <path d="M0 420Q210 300 470 428T960 380v260H0z" fill="${c.soft}"/><path d="M0 486q240-62 500-8t460-28v190H0z" fill="${c.main}" opacity=".62"/>`,
  // Rays
  (c) => `
    <g fill="${c.light}" opacity=".24">${Array.from({ length: 12 }, (_, i) => `<path d="M480 310L-100-220 40-380z" transform="rotate(${i * 30} 480 310)"/>`).join("")}</g>
    <circle cx="480" cy="306" r="196" fill="${c.light}" opacity=".5"/><path d="M0 500q480-64 960 0v140H0z" fill="${c.main}" opacity=".5"/>`,
  // Round podium
  (c, random) => `
    ${dots(c, random)}<circle cx="480" cy="270" r="214" fill="${c.soft}" opacity=".85"/><path d="M0 450h960v190H0z" fill="${c.soft}" opacity=".65"/>
    <path d="M226 486v76c0 34 508 34 508 0v-76z" fill="${c.main}" opacity=".75"/><ellipse cx="480" cy="486" rx="254" ry="36" fill="${c.light}"/>`,
  // Waves
  (c, random) => `
    <circle cx="${random.between(250, 330)}" cy="180" r="104" fill="${c.accent}" opacity=".5"/><path d="M0 300q160-70 320 0t320 0 320 0v340H0z" fill="${c.soft}" opacity=".8"/>
    <path d="M0 392q120-54 240 0t240 0 240 0 240 0v248H0z" fill="${c.light}" opacity=".45"/><path d="M0 480q160-42 320 0t320 0 320 0v160H0z" fill="${c.main}" opacity=".58"/>`,
  // A wall with a painted arch of colour, and a shelf
  (c, random) => {
    // Half the time the wall is mirrored: the matrix turns x into 960 - x, so the small circle at
    // 742 moves to 218. Negating x alone would put it off the canvas, hence the shift by 960. The
    // draw is made in both cases, so later draws don't depend on the side.
    const side = random.next() < 0.5 ? "" : 'transform="matrix(-1 0 0 1 960 0)"';
    // Only the wall is in the mirrored group, as the floor spans the full width and looks the same
    // both ways. The arch and the half disc both end at y = 484, where the floor begins, so moving
    // one means moving the others, or a gap appears.
    return `<g ${side}><path d="M0 484V250a250 250 0 0 1 500 0v234z" fill="${c.soft}" opacity=".7"/><path d="M440 484a230 230 0 0 1 460 0z" fill="${c.light}" opacity=".45"/><circle cx="742" cy="150" r="58" fill="${c.accent}" opacity=".55"/></g>
    <path d="M0 484h960v156H0z" fill="${c.main}" opacity=".48"/><path d="M0 484h960v10H0z" fill="${c.light}" opacity=".3"/>`;
  },
];
