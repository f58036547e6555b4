import { cohortCriteriaIntegerRangeSchema } from "../../criterion-inputs/cohortCriteriaIntegerRangeSchema";
import type { Criterion } from "../criterion";
import { allOf, userNode } from "../queryNodes";
import { rangeLine } from "../recap";
import { dig } from "../storedNodes";

type Maybe<Value> = Value | null | undefined;

const daysOf = (months: Maybe<number>) => (typeof months === "number" ? months * 30 : undefined);
const monthsOf = (days: Maybe<number>) => (days ? days / 30 : undefined);

const monthsNode = (bound: "gte" | "lte", value: number, referenceDate: Date | "now") =>
  userNode({ seniority: { type: "interval", referenceDate, [bound]: { unit: "month", value } } });

/** The form counts in months, the filter of people in days. */
export const seniority: Criterion<"seniority"> = {
  schema: cohortCriteriaIntegerRangeSchema,
  people: {
    write: (months) => ({
      companyMembership: { seniority: { gte: daysOf(months?.gte), lte: daysOf(months?.lte) } },
    }),
    read: ({ companyMembership }) => {
      const days = companyMembership?.seniority;
      return days ? { gte: monthsOf(days.gte), lte: monthsOf(days.lte) } : undefined;
    },
  },
  event: {
    text: "seniority",
    write: (months, reference) => {
      const { gte, lte } = months ?? {};
      return [
        // Whoever only reaches it by the event's date can't register yet.
        ...(gte ? [allOf([monthsNode("gte", gte, reference), monthsNode("gte", gte, "now")])] : []),
        ...(lte ? [monthsNode("lte", lte, reference)] : []),
      ];
    },
    read: (node, known) => {
      for (const bound of ["gte", "lte"] as const) {
        const months = dig(node, "seniority", bound, "value");
        if (typeof months === "number") return { ...known, [bound]: months };
      }
      return undefined;
    },
  },
  ticket: {
    write: (months) => ({ maxSeniorityInMonths: months?.lte, minSeniorityInMonths: months?.gte }),
    read: ({ minSeniorityInMonths: gte, maxSeniorityInMonths: lte }) => ({ gte, lte }),
    lock: (months) => ({ ...months }),
  },
  recap: {
    words: ({ companyMembership }) => ({ seniority: companyMembership?.seniority }),
    lines: (t, { criteria: { seniority: days } }) =>
      rangeLine(t, "seniority", monthsOf(days?.gte), monthsOf(days?.lte)),
  },
};
