import { expect, test } from "vitest";
import { endOfParisDay, parisDay } from "./parisDay";

test.each(["2026-01-15", "2026-07-15", "2026-03-29", "2026-10-25", "2028-02-29", "2026-12-31"])(
  "%s ends at midnight in Paris, in summer too",
  (day) => {
    const end = endOfParisDay(day);
    expect(parisDay(end)).toBe(day);
    expect(parisDay(new Date(Date.parse(end) + 1000))).not.toBe(day);
  },
);
