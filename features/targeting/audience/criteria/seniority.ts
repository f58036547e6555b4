import { cohortCriteriaIntegerRangeSchema } from "../../criterion-inputs/cohortCriteriaIntegerRangeSchema";
import type { Criterion } from "../criterion";
import { allOf, userNode } from "../queryNodes";
import { rangeLine } from "../recap";
import { dig } from "../storedNodes";

type Maybe<Value> = Value | null | undefined;

/** The filter of people knows days only, so that a month has 30 of them wherever people are counted. */
const daysIn = { day: 1, month: 30 };

const daysOf = (months: Maybe<number>) =>
  typeof months === "number" ? months * daysIn.month : undefined;
const monthsOf = (days: Maybe<number>) => (days ? days / daysIn.month : undefined);

const daysNode = (bound: "gte" | "lte", months: number) =>
  userNode({
    seniority: {
      type: "interval",
      referenceDate: "now",
      [bound]: { unit: "day", value: daysOf(months) },
    },
  });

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
    write: (months) => {
      const { gte, lte } = months ?? {};
      return [
        // In a group, as events have always held it.
        ...(gte ? [allOf([daysNode("gte", gte)])] : []),
        ...(lte ? [daysNode("lte", lte)] : []),
      ];
    },
    read: (node, known) => {
      for (const bound of ["gte", "lte"] as const) {
        const value = dig(node, "seniority", bound, "value");
        const unit = dig(node, "seniority", bound, "unit");
        if (typeof value === "number" && (unit === "day" || unit === "month"))
          return { ...known, [bound]: monthsOf(value * daysIn[unit]) };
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
