import { parseColor } from "../../theme/color";
import { cssVariableToHex } from "./cssVariableToHex";

/** Undefined stands for no colour. */
export type PaletteColor = string | undefined;

/** With the company's colour of the moment: the theme may come after the editor. */
export const wysiwygTextColors = (): PaletteColor[] => [
  "#3F435A",
  "#73799A",
  cssVariableToHex("--color-primary-DEFAULT"),
  "#02B6A9",
  "#F3705A",
  "#F0AD00",
  "#4063F1",
];

/** As above, for what lies under the text. */
export const wysiwygHighlightColors = (): PaletteColor[] => [
  undefined,
  "#E3E6F1",
  cssVariableToHex("--color-primary-lighter"),
  "#C1F6F1",
  "#FAD3CB",
  "#FFE9B1",
  "#CBD4FB",
];

/** What both palettes call their colours, in their order. */
export const paletteColorNames = [
  "dark",
  "grey",
  "company",
  "turquoise",
  "coral",
  "yellow",
  "blue",
] as const;

/** The palette's own writing of a colour: browsers rewrite "#F3705A" as "rgb(243, 112, 90)". */
export const findPaletteColor = (colors: PaletteColor[], color: PaletteColor): PaletteColor => {
  const wanted = color && parseColor(color)?.join();
  return wanted
    ? (colors.find((entry) => entry && parseColor(entry)?.join() === wanted) ?? color)
    : color;
};
