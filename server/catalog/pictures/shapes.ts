import type { Palette } from "./palettes";

export type Drawing = (colours: Palette) => string;

/** Attributes of the side away from the light, and of a reflection. */
export const shade = 'fill="#1b1038" opacity=".13"';
export const shine = 'fill="#fff" opacity=".42"';

const round = (value: number) => Math.round(value * 10) / 10;

/** Points spread evenly on a circle, from the top. */
export const polar = (count: number, radius: number): [number, number][] =>
  Array.from({ length: count }, (_, index) => {
    const angle = (index / count) * 2 * Math.PI;
    return [round(Math.sin(angle) * radius), round(-Math.cos(angle) * radius)];
  });
