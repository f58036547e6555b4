export const directions = [
  "top",
  "right",
  "bottom",
  "left",
  "top-right",
  "bottom-right",
  "bottom-left",
  "top-left",
] as const;

/** A side or a corner of a box. */
export type Direction = (typeof directions)[number];
