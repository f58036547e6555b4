import * as z from "zod/mini";

const rules = [
  ["min", /^[\s\S]{8}/],
  ["uppercase", /[A-Z]/],
  ["lowercase", /[a-z]/],
  ["number", /\d/],
] as const;

type Rule = (typeof rules)[number][0];

/** The checks of a new password; a field shows the first one that fails. */
export const newPasswordRules = (textOf: (rule: Rule) => string) =>
  rules.map(([name, pattern]) => z.regex(pattern, { error: textOf(name), abort: true }));
