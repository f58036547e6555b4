import type { PostProcessorModule } from "i18next";

// Characters that would start a nested text, a tag or a placeholder, and what stands for them while
// the library works on the text. They come from Unicode's private area, which no text uses.
const guards = [
  ["$", "\uE000"],
  ["<", "\uE001"],
  ["{", "\uE002"],
] as const;

const swap = (text: string, from: 0 | 1) =>
  guards.reduce((result, pair) => result.replaceAll(pair[from], pair[1 - from]!), text);

/** Makes a value that goes into a text inert: a person named "$t(x)" stays just that. */
export const guardValue = (value: string) => swap(value, 0);
export const unguardValues = (text: string) => swap(text, 1);

export const literalValues: PostProcessorModule = {
  type: "postProcessor",
  name: "literalValues",
  process: unguardValues,
};
