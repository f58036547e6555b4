import { createRandom, hashText } from "../random";

/** A UUID that is the same at each start: addresses of the catalogue hold ids and are kept and shared. */
export const stableId = (key: string): string => {
  const { next } = createRandom(hashText(key));
  const part = () =>
    Math.floor(next() * 2 ** 32)
      .toString(16)
      .padStart(8, "0");
  const hex = part() + part() + part() + part();
  return `${hex.slice(0, 8)}-${hex.slice(8, 12)}-4${hex.slice(13, 16)}-a${hex.slice(17, 20)}-${hex.slice(20)}`;
};
