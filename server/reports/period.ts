import * as z from "zod/mini";
import { parisDay } from "../parisDay";

const day = z.optional(z.iso.date());
const query = z.object({
  start: day,
  end: day,
  aggregate: z.optional(z.enum(["true", "false"])),
});

export interface ExportPeriod {
  /** Whether a moment lies within the days that were asked for. */
  holds: (moment: string) => boolean;
  /** Whether something that runs from one moment to another touches them. */
  touches: (from: string | null, to: string | null) => boolean;
  /** Sums in place of single movements. */
  isAggregated: boolean;
}

/** Null when the days are none. Without days, all time is meant. */
export const readPeriod = (values: Record<string, string>): ExportPeriod | null => {
  const read = query.safeParse(values);
  if (!read.success) return null;
  const { start = "0", end = "9", aggregate } = read.data;
  const dayOf = (moment: string) => parisDay(new Date(moment));
  return {
    holds: (moment) => dayOf(moment) >= start && dayOf(moment) <= end,
    touches: (from, to) =>
      from !== null && dayOf(from) <= end && (to === null || dayOf(to) >= start),
    isAggregated: aggregate === "true",
  };
};
