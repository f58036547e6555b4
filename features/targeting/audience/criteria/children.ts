/*
 * Chooses people by whether they have children and by the children's ages. The editor holds ages,
 * the people filter holds dates of birth, and event nodes hold ages beside a reference date.
 * birthsAt and agesOf are each other's reverse and must change together, or a stored audience
 * would show other ages than were chosen. The recap reads its ages through agesOf too.
 */
import {
  addDays,
  diffInYears,
  formatDate,
  startOfDay,
  subtractDays,
  subtractYears,
} from "../../../../core/dates/dates";
import type { BeneficiaryFilter, DateFilter } from "../../../../core/graphql/types.generated";
import { childrenSchema } from "../../membership-criteria/childrenSchema";
import type { CohortUserFilters, NumberRange } from "../cohortUserValue";
import type { Criterion } from "../criterion";
import { rangeLine } from "../recap";
import { dig } from "../storedNodes";
import type { UserQueryFilter } from "../userQueryFilterSchema";

type Children = CohortUserFilters["children"];

const acceptedChild = {
  relationship: { is: "CHILD" as const },
  status: { is: "ACCEPTED" as const },
};

const isAcceptedChild = (filter: BeneficiaryFilter | null | undefined): boolean =>
  filter?.relationship?.is === "CHILD" && filter.status?.is === "ACCEPTED";

/** The births that make children of these ages today. */
const birthsAt = ({ gte: youngest, lte: oldest }: NumberRange): DateFilter => {
  // The oldest may be one day short of the next birthday. On 2027-06-15, ages 3 to 10 give births
  // from 2016-06-16 (eleven years back, plus a day) to 2024-06-15.
  const today = startOfDay(new Date());
  return {
    ...(typeof oldest === "number" && { gte: addDays(subtractYears(today, oldest + 1), 1) }),
    ...(typeof youngest === "number" && { lte: subtractYears(today, youngest) }),
  };
};

/** The ages that were asked for, up to a year ago; the days of a stored filter come as texts. */
const agesOf = ({ gte, lte }: DateFilter): NumberRange => {
  // Undoes the added day: 2016-06-16 becomes 2016-06-15, eleven full years ago, and less one that
  // is 10 again.
  const tooOld = gte && subtractDays(gte, 1);
  // Audiences of former times hold whole years of birth.
  const isByYear = [tooOld, lte].every((day) => !day || formatDate(day, "MM-DD") === "12-31");
  // Whole years of birth are measured to the end of the running year, so that the result is the
  // same on each of its days.
  const today = isByYear ? new Date(new Date().getFullYear(), 11, 31) : new Date();
  return {
    ...(tooOld && { lte: diffInYears(today, tooOld) - 1 }),
    ...(lte && { gte: diffInYears(today, lte) }),
  };
};

const childNode = (condition: object): UserQueryFilter => ({
  filterType: "beneficiary",
  beneficiaryType: "CHILD",
  ...condition,
});

/**
 * An audience takes several nodes, so each reading adds to what is known: after { has: true }, a
 * node with gte 3 gives { has: true, age: { gte: 3 } }, and one with lte 10 completes the range.
 * Undefined means that the node is not about children.
 */
const readNode = (node: Record<string, unknown>, known: Children): Children => {
  if (node.filterType !== "beneficiary") return undefined;
  if (dig(node, "count", "gt") === 0) return { ...known, has: true };
  if (dig(node, "count", "eq") === 0) return { ...known, has: false };
  for (const bound of ["gte", "lte"] as const) {
    const years = dig(node, "age", bound);
    if (typeof years === "number") return { has: true, age: { ...known?.age, [bound]: years } };
  }
  return undefined;
};

/** Ages are those of the day on which the audience is chosen, when its people are counted too. */
export const children: Criterion<"children"> = {
  schema: () => childrenSchema,
  people: {
    write: (value) => {
      // Ages have no meaning without children and are left out.
      if (value?.has === false) return { beneficiaries: { NONE: acceptedChild } };
      // Not chosen yet, so people are not limited by it.
      if (!value?.has) return {};
      const birthDate = value.age && birthsAt(value.age);
      return { beneficiaries: { SOME: { ...acceptedChild, ...(birthDate && { birthDate }) } } };
    },
    read: ({ beneficiaries }) => {
      const { SOME, NONE } = beneficiaries ?? {};
      // NONE is looked at only when SOME is not about children; other relatives give undefined.
      if (SOME?.relationship?.is !== "CHILD")
        return NONE?.relationship?.is === "CHILD" ? { has: false } : undefined;
      return { has: true, age: agesOf(SOME.birthDate ?? {}) };
    },
  },
  event: {
    text: "children",
    write: (value) => {
      if (typeof value?.has !== "boolean") return [];
      if (!value.has) return [childNode({ count: { type: "number", eq: 0 } })];
      // One moment for both bounds, so that they are measured from the same day.
      const referenceDate = new Date();
      return [
        childNode({ count: { type: "number", gt: 0 } }),
        ...(["gte", "lte"] as const).flatMap((bound) => {
          // A bound of 0 is a number and is kept: ages 0 to 5 give three nodes, one for having
          // children and one for each bound.
          const years = value.age?.[bound];
          return typeof years === "number"
            ? [childNode({ age: { type: "age", referenceDate, [bound]: years } })]
            : [];
        }),
      ];
    },
    read: readNode,
  },
  ticket: null,
  recap: {
    words: ({ beneficiaries }) => {
      const { gte, lte } = agesOf(beneficiaries?.SOME?.birthDate ?? {});
      return {
        noChildren: isAcceptedChild(beneficiaries?.NONE),
        withChildren: isAcceptedChild(beneficiaries?.SOME),
        childrenGte: gte,
        childrenLte: lte,
      };
    },
    lines: (t, { criteria: { noChildren, withChildren, childrenGte, childrenLte } }) => {
      if (noChildren) return t("noChildren");
      if (!withChildren) return "";
      // Without ages the range has no line, and the mere fact of having children is told instead.
      return rangeLine(t, "children", childrenGte, childrenLte) || t("withChildren");
    },
  },
};
