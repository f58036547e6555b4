export interface Taps {
  count: number;
  last: number;
}

export const noTaps: Taps = { count: 0, last: 0 };

/** The taps so far; nothing once five have come quickly, each within a second of the one before. */
export const countTap = ({ count, last }: Taps, now: number): Taps | undefined => {
  const next = now - last < 1000 ? count + 1 : 0;
  return next === 4 ? undefined : { count: next, last: now };
};
