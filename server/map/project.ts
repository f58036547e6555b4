/** Of the whole world's square: 0 at its left or top edge, 1 at its right or bottom one. */
export type Point = readonly [x: number, y: number];

export const tileSize = 256;

/** The projection of every web map's tiles. */
export const project = (lat: number, lng: number): Point => {
  const sine = Math.min(0.9999, Math.max(-0.9999, Math.sin((lat * Math.PI) / 180)));
  return [lng / 360 + 0.5, 0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)];
};
