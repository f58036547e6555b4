/** The index `step` places on; it wraps around both ends. */
export const movedIndex = (index: number, step: number, count: number) =>
  (100 * count + index + step) % count;

const swipePower = 10_000;

/** Where a drag leads: its length in px times its speed in px/s must be strong enough. */
export const swipeStep = (offset: number, velocity: number): -1 | 0 | 1 => {
  const power = Math.abs(offset) * velocity;
  if (power < -swipePower) return 1;
  return power > swipePower ? -1 : 0;
};
