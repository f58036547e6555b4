import type { ZodMiniType } from "zod/mini";

/** What a rule says of a value: the messages of each member, and under "" those of the whole. */
export const ruleErrors = (
  rule: ZodMiniType,
  value: unknown,
): Partial<Record<string, string[]>> => {
  const result = rule.safeParse(value);
  const messages: Partial<Record<string, string[]>> = {};
  for (const { path, message } of result.error?.issues ?? [])
    (messages[String(path[0] ?? "")] ??= []).push(message);
  return messages;
};

export const isValid = (rule: ZodMiniType, value: unknown): boolean =>
  rule.safeParse(value).success;
