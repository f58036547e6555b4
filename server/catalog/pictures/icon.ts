import { hashText } from "../../random";
import { drawings, type DrawingName } from "./drawings";
import { palettes } from "./palettes";

const bright = palettes.filter(({ ground }) => Number.parseInt(ground[0].slice(1, 3), 16) > 200);

/** One thing on nothing, for menus and tiles; nothing in it is white, as they are. */
export const drawIcon = (name: DrawingName): string => {
  const colours = bright[hashText(name) % bright.length] ?? palettes[0];
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-112 -112 224 224">${drawings[name]({ ...colours, light: colours.soft })}</svg>`;
};
