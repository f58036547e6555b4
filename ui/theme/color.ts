export type Rgb = readonly [red: number, green: number, blue: number];

export const white: Rgb = [255, 255, 255];
/** Of the dark texts: --color-neutral-darkest. */
const ink: Rgb = [27, 29, 47];

export const black: Rgb = [0, 0, 0];

/** Reads a CSS colour of any form, or nothing when it isn't one. */
export const parseColor = (color: string): Rgb | undefined => {
  const hex = /^#([\da-f]{3}|[\da-f]{6})$/i.exec(color.trim())?.[1];
  if (hex) {
    const digits = hex.length === 3 ? hex.replaceAll(/./g, "$&$&") : hex;
    const value = Number.parseInt(digits, 16);
    return [value >> 16, (value >> 8) & 255, value & 255];
  }
  const numbers = /^rgba?\(([^)]+)\)$/i
    .exec(color.trim())?.[1]
    ?.split(/[\s,/]+/)
    .map(Number);
  const [red, green, blue] = numbers ?? [];
  return red === undefined || green === undefined || blue === undefined || numbers?.some(isNaN)
    ? undefined
    : [red, green, blue];
};

/** Moves a colour towards another one; 0 keeps it, 1 gives the other. */
export const mix = (from: Rgb, to: Rgb, share: number): Rgb => {
  const at = (i: 0 | 1 | 2) => Math.round(from[i] + (to[i] - from[i]) * share);
  return [at(0), at(1), at(2)];
};

const light = (part: number) => {
  const value = part / 255;
  return value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4;
};
const relativeLuminance = ([red, green, blue]: Rgb) =>
  0.2126 * light(red) + 0.7152 * light(green) + 0.0722 * light(blue);

/** The least contrast that a text needs. */
export const readable = 4.5;

/** The contrast of two colours, from 1 to 21. */
export const contrast = (a: Rgb, b: Rgb) => {
  const both = [relativeLuminance(a), relativeLuminance(b)];
  return (Math.max(...both) + 0.05) / (Math.min(...both) + 0.05);
};

/** White or the dark of our texts, whichever can be read on a ground; between the two, only black. */
export const readableOn = (ground: Rgb): Rgb =>
  [white, ink].find((text) => contrast(text, ground) >= readable) ?? black;

export const toHsl = (color: Rgb): [hue: number, saturation: number, lightness: number] => {
  const [red, green, blue] = [color[0] / 255, color[1] / 255, color[2] / 255];
  const max = Math.max(red, green, blue);
  const range = max - Math.min(red, green, blue);
  const lightness = max - range / 2;
  if (!range) return [0, 0, lightness * 100];
  const sector =
    max === red
      ? (green - blue) / range
      : max === green
        ? 2 + (blue - red) / range
        : 4 + (red - green) / range;
  const saturation = range / (1 - Math.abs(2 * lightness - 1));
  return [(sector * 60 + 360) % 360, saturation * 100, lightness * 100];
};
