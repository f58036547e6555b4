import { parseSearchWith, stringifySearchWith } from "@tanstack/react-router";

// A token or code that looks like a number ("12e4", twenty digits) must come out as it went in.
const parseValue = (text: string): unknown => {
  const value: unknown = JSON.parse(text);
  if (typeof value === "number" && String(value) !== text) throw new SyntaxError("A text");
  return value;
};

export const parseSearch = parseSearchWith(parseValue);
export const stringifySearch = stringifySearchWith(JSON.stringify, parseValue);
