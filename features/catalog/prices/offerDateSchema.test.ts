import { expect, test } from "vitest";
import { offerDateSchema } from "./offerDateSchema";

const now = new Date(2026, 5, 15, 14, 30);

test.each<[string, boolean, Date | null, string | undefined]>([
  ["no day", false, null, "required"],
  ["a date that is none", false, new Date(Number.NaN), "required"],
  ["today, though it began hours ago", false, new Date(2026, 5, 15), undefined],
  ["yesterday", false, new Date(2026, 5, 14), "past"],
  ["a time that has passed today", true, new Date(2026, 5, 15, 14), "past"],
  ["a day still without its time", true, new Date(2026, 5, 16), "required"],
  ["this very minute", true, now, "past"],
  ["a time to come", true, new Date(2026, 5, 15, 15), undefined],
])("%s (with a time: %s)", (_case, timeRequired, formDate, message) => {
  const schema = offerDateSchema(timeRequired, { required: "required", past: "past" }, () => now);
  expect(schema.safeParse({ formDate }).error?.issues[0]?.message).toBe(message);
});
