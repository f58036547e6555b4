/*
 * Draws a square logo as an SVG string, with a mark above one or two lines of text. One random
 * stream picks ink, typeface, mark and ground, in that order, and a mark may take further draws of
 * its own. The name is split, sized and escaped apart from that stream, so it does not affect the
 * picks.
 */
import { createRandom, type Random } from "../../random";

/**
 * An ink may print on white or lie behind white print, so it has to read well both ways.
 */
const inks = [
  "#e4572e",
  "#17728c",
  "#6a4bc4",
  "#1e8a5f",
  "#d33f6a",
  "#2456c7",
  "#c8821a",
  "#143a52",
  "#8f2d56",
  "#0f8b8d",
  "#3d348b",
  "#b5452c",
] as const;

/**
 * Spreads copies evenly around 0 0: a count of 5 turns them by 0, 72, 144, 216 and 288 degrees.
 */
const turned = (count: number, shape: string) =>
  Array.from(
    { length: count },
    (_, i) => `<g transform="rotate(${(i * 360) / count})">${shape}</g>`,
  ).join("");

/** Marks fit in a circle of 50 around the middle; they take the ink of their group. */
const marks: readonly ((random: Random) => string)[] = [
  (random) => turned(random.between(5, 8), `<ellipse cy="-29" rx="11" ry="20" opacity=".85"/>`),
  (random) => {
    // A function, so that the four tiles draw their turns separately; one shared string would turn
    // them alike.
    const quarter = () =>
      `<path d="M-23-23h46a46 46 0 0 1-46 46z" transform="rotate(${random.between(0, 3) * 90})"/>`;
    return [-24, 24]
      .flatMap((x) => [-24, 24].map((y) => `<g transform="translate(${x} ${y})">${quarter()}</g>`))
      .join("");
  },
  () => `<circle cx="-16" r="32" opacity=".75"/><circle cx="16" r="32" opacity=".75"/>`,
  () => `<path d="M-48 8a48 48 0 0 1 96 0zM-36 18h72v9h-72zM-22 35h44v9h-44z"/>`,
  (random) => turned(random.between(3, 4), `<path d="M0-4C-26-22-20-44 0-50 20-44 26-22 0-4z"/>`),
  () =>
    `<path d="M-46-20q23-26 46 0t46 0v15q-23 26-46 0t-46 0zM-46 14q23-26 46 0t46 0v15q-23 26-46 0t-46 0z"/>`,
  () =>
    `<path fill-rule="evenodd" d="M0-50l43 25v50L0 50-43 25v-50zM0-24l-21 12v24L0 24l21-12v-24z"/>`,
  () => `<path d="M-44 44C-50-20-10-48 46-46 48 10 20 50-28 38L8-8-36 46z"/>`,
  () =>
    `<path fill-rule="evenodd" d="M0-48a48 48 0 1 0 48 48H26A26 26 0 1 1 0-26z"/><circle cx="31" cy="-31" r="14"/>`,
  () =>
    [-36, -12, 12, 36]
      .map(
        (x, i) =>
          `<rect x="${x - 8}" y="${[-20, -46, -32, -10][i]}" width="16" height="${[40, 92, 64, 20][i]}" rx="8"/>`,
      )
      .join(""),
  () => `<path d="M-44 46V-8a44 44 0 0 1 88 0v54H20V-6a20 20 0 0 0-40 0v52z"/>`,
  () => `<path d="M0-50L14-14 50 0 14 14 0 50-14 14-50 0-14-14z"/><circle cx="34" cy="-34" r="8"/>`,
];

const faces = [
  `font-family="Avenir Next,Montserrat,Segoe UI,Roboto,Arial,sans-serif" font-weight="700"`,
  `font-family="Georgia,Cambria,Times New Roman,serif" font-weight="700"`,
  `font-family="Trebuchet MS,Verdana,Arial,sans-serif" font-weight="600"`,
] as const;

/**
 * Uses numeric references, so & becomes &#38;. Without it a name holding & or < would break the
 * markup.
 */
const escapeXml = (text: string) => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** A long name takes two lines of about the same length. */
const linesOf = (name: string): string[] => {
  const words = name.split(" ");
  if (name.length < 12 || words.length < 2) return [name];
  // Lists the possible splits: three words give one | two and two | one. The check above
  // guarantees at least one, which reduce needs as it has no start value.
  const breaks = words
    .slice(1)
    .map((_, i) => [words.slice(0, i + 1).join(" "), words.slice(i + 1).join(" ")]);
  const longest = (lines: string[]) => Math.max(...lines.map((line) => line.length));
  // The strict comparison keeps the earlier split on a tie.
  return breaks.reduce((best, lines) => (longest(lines) < longest(best) ? lines : best));
};

export const logoSize = 240;

/** A mark over the brand's name, on white or on the brand's colour. */
export const drawLogo = (name: string, seed: number): string => {
  const random = createRandom(seed);
  // Elements are evaluated left to right, and the mark spends its draws before the ground is
  // chosen below. Reordering or adding a draw changes the logo of existing seeds.
  const [ink, face, mark] = [random.pick(inks), random.pick(faces), random.pick(marks)(random)];
  const [ground, print] = random.next() < 0.5 ? ["#ffffff", ink] : [ink, "#ffffff"];
  const lines = linesOf(name);
  // Up to 9 characters keep size 34; a longest line of 15 gets 330 / 15 = 22.
  const size = Math.min(34, 330 / Math.max(...lines.map((line) => line.length)));
  // At scale 1.08 a mark reaches 54 from here, so it ends at y = 134 above two lines or 148 above
  // one.
  const markY = lines.length > 1 ? 80 : 94;
  const text = lines.map((line, i) => {
    // The width is estimated and then forced through textLength, so it holds whichever font is
    // found: 15 characters at 22 give 191.
    const width = Math.min(204, Math.round(line.length * size * 0.58));
    return `<text x="120" y="${178 + (lines.length > 1 ? i * (size + 3) - 4 : 12)}" font-size="${size.toFixed(1)}" textLength="${width}" lengthAdjust="spacingAndGlyphs">${escapeXml(line)}</text>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 240 240"><path d="M0 0h240v240H0z" fill="${ground}"/>
  <g fill="${print}"><g transform="translate(120 ${markY}) scale(1.08)">${mark}</g><g text-anchor="middle" ${face}>${text.join("")}</g></g></svg>`;
};
