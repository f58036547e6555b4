import { expect, it } from "vitest";
import { markWords } from "./markWords";

const stripAccents = (text: string) => text.normalize("NFD").replaceAll(/\p{M}/gu, "");
const written = (...args: Parameters<typeof markWords>) =>
  markWords(...args)
    .map(({ text, isMarked }) => (isMarked ? `[${text}]` : text))
    .join("");

it.each([
  ["Cinéma Pathé", ["pathe", "CINE"], "[Ciné]ma [Pathé]"],
  ["Cine\u0301ma", ["cinem"], "[Cine\u0301m]a"],
  ["banana", ["ana"], "b[anana]"],
  ["a.b (c) 50 %", [".", "(c", ""], "a[.]b [(c]) 50 %"],
  ["🎬 Film", ["film"], "🎬 [Film]"],
  ["Rien", [], "Rien"],
])("marks in %j the words %j", (text, words, expected) => {
  expect(written(text, words, stripAccents)).toBe(expected);
});
