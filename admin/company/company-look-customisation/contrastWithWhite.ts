import { contrast, parseColor, white } from "../../../ui/theme/color";

export const isHexColor = (text: string): boolean => /^#([\da-f]{3}|[\da-f]{6})$/i.test(text);

/** Three or six digits, with or without the hash sign. */
export const hexToRgb = (text: string) => parseColor(`#${text.replace(/^#/, "")}`);

/** From nearly 0 for black to 1 for white; what is no colour counts as black. */
export const inverseContrastWithWhite = (text: string): number =>
  1 / contrast(hexToRgb(text) ?? [0, 0, 0], white);

/** Above it, a colour is too pale to be told from white. */
export const palestContrast = 1 / 3;
