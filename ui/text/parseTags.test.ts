import { expect, test } from "vitest";
import { parseTags } from "./parseTags";

test.each(["<br>", "<br/>", "<br />"])("%s holds nothing of the text after it", (lineBreak) =>
  expect(parseTags(`One${lineBreak}<bold>two</bold> three`)).toEqual([
    "One",
    { tag: "br", children: [] },
    { tag: "bold", children: ["two"] },
    " three",
  ]),
);
