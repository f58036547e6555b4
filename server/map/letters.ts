/*
 * Measures text and turns it into outlines that a canvas can fill. The stored glyphs are unpacked
 * once, on load, into parts of the letters' size. Text is centred by its measured width, so a
 * caller that measures first must pass the same size and spacing to both functions.
 */
import letters from "./data/letters.json";
import type { Point } from "./project";

const em = 200;

/** How far each letter moves on, and its outlines. */
const glyphs = new Map(
  Object.entries(letters.glyphs).map(([letter, text]) => {
    const [advance, ...outlines] = text.split(" | ");
    const shapes = outlines.map((outline) => {
      const numbers = outline.split(" ").map(Number);
      // The second number changes its sign because y grows downwards in the picture: 100 and 50
      // become 0.5 and -0.25.
      return Array.from({ length: numbers.length / 2 }, (_, i): Point => [
        numbers[2 * i]! / em,
        -numbers[2 * i + 1]! / em,
      ]);
    });
    return [letter, { advance: Number(advance) / em, shapes }] as const;
  }),
);
/**
 * A letter without a glyph is measured and drawn as a hyphen, which the data must therefore hold.
 */
const glyphOf = (letter: string) => glyphs.get(letter) ?? glyphs.get("-")!;

export const widthOf = (text: string, size: number, spacing = 0): number =>
  Array.from(text).reduce((width, letter) => width + (glyphOf(letter).advance + spacing) * size, 0);

/** The outlines of a text whose middle is at a point. */
export const textShapes = (
  text: string,
  [middle, y]: Point,
  size: number,
  spacing = 0,
): Point[][] => {
  let x = middle - widthOf(text, size, spacing) / 2;
  return Array.from(text).flatMap((letter) => {
    const { advance, shapes } = glyphOf(letter);
    const start = x;
    x += (advance + spacing) * size;
    // The baseline lies 0.35 of the size below the given point, 7 pixels at size 20, which brings
    // the letters' middle near it.
    return shapes.map((shape) =>
      shape.map(([dx, dy]): Point => [start + dx * size, y + (dy + 0.35) * size]),
    );
  });
};
