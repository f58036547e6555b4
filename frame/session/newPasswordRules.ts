import * as z from "zod/mini";

const patterns = {
  min: /^[\s\S]{8}/,
  uppercase: /[A-Z]/,
  lowercase: /[a-z]/,
  number: /\d/,
};

type Rule = keyof typeof patterns;

/** The checks of a new password; a field shows the first one that fails. */
export const newPasswordRules = (
  textOf: (rule: Rule) => string,
  order: Rule[] = ["min", "uppercase", "lowercase", "number"],
) => order.map((name) => z.regex(patterns[name], { error: textOf(name), abort: true }));
