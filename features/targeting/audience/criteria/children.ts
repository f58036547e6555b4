import { getYear } from "../../../../core/dates/dates";
import type { BeneficiaryFilter } from "../../../../core/graphql/types.generated";
import { childrenSchema } from "../../membership-criteria/childrenSchema";
import type { CohortUserFilters } from "../cohortUserValue";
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

/** The year of a day, which comes as text from a stored filter. */
const yearOf = (day: Date | string): number =>
  typeof day === "string" ? Number(day.slice(0, 4)) : day.getFullYear();

const yearsSince = (date: Date | null | undefined): number | undefined =>
  date ? new Date().getFullYear() - getYear(date) : undefined;

const childNode = (condition: object): UserQueryFilter => ({
  filterType: "beneficiary",
  beneficiaryType: "CHILD",
  ...condition,
});

const readNode = (node: Record<string, unknown>, known: Children): Children => {
  if (node.filterType !== "beneficiary") return undefined;
  if (dig(node, "count", "gt") === 0) return { ...known, has: true };
  if (dig(node, "count", "eq") === 0) return { ...known, has: false };
  for (const bound of ["gte", "lte"] as const) {
    const years = dig(node, "age", bound);
    if (typeof years === "number") return { ...known, age: { ...known?.age, [bound]: years } };
  }
  return undefined;
};

/** The filter of people counts ages by the year of birth. */
export const children: Criterion<"children"> = {
  schema: () => childrenSchema,
  people: {
    write: (value) => {
      if (value?.has === false) return { beneficiaries: { NONE: acceptedChild } };
      if (!value?.has) return {};
      const { gte: youngest, lte: oldest } = value.age ?? {};
      const year = new Date().getFullYear();
      const birthDate = {
        ...(typeof oldest === "number" && { gte: new Date(year - oldest, 0, 1) }),
        ...(typeof youngest === "number" && { lte: new Date(year - youngest, 11, 31) }),
      };
      return { beneficiaries: { SOME: { ...acceptedChild, ...(value.age && { birthDate }) } } };
    },
    read: ({ beneficiaries }) => {
      const { SOME, NONE } = beneficiaries ?? {};
      if (SOME?.relationship?.is !== "CHILD")
        return NONE?.relationship?.is === "CHILD" ? { has: false } : undefined;
      const { gte, lte } = SOME.birthDate ?? {};
      const year = new Date().getFullYear();
      return {
        has: true,
        age: { ...(gte && { lte: year - yearOf(gte) }), ...(lte && { gte: year - yearOf(lte) }) },
      };
    },
  },
  event: {
    text: "children",
    write: (value, referenceDate) => {
      const { has, age } = value ?? {};
      const ageNode = (bound: object) =>
        childNode({ age: { type: "age", referenceDate, ...bound } });
      return [
        ...(typeof has === "boolean"
          ? [childNode({ count: { type: "number", ...(has ? { gt: 0 } : { eq: 0 }) } })]
          : []),
        ...(age?.gte ? [ageNode({ gte: age.gte })] : []),
        ...(age?.lte ? [ageNode({ lte: age.lte })] : []),
      ];
    },
    read: readNode,
  },
  ticket: null,
  recap: {
    words: ({ beneficiaries }) => ({
      noChildren: isAcceptedChild(beneficiaries?.NONE),
      withChildren: isAcceptedChild(beneficiaries?.SOME),
      // The latest birth makes the lowest age.
      childrenGte: yearsSince(beneficiaries?.SOME?.birthDate?.lte),
      childrenLte: yearsSince(beneficiaries?.SOME?.birthDate?.gte),
    }),
    lines: (t, { criteria: { noChildren, withChildren, childrenGte, childrenLte } }) => {
      if (noChildren) return t("noChildren");
      if (!withChildren) return "";
      return rangeLine(t, "children", childrenGte, childrenLte) || t("withChildren");
    },
  },
};
