/*
 * Turns an audience filter into the texts, flags and numbers a summary can print. The hook reads
 * the filter it is given, adds translated labels for roles and statuses, and queries the company
 * tree to turn chosen company ids into names. It keeps no state of its own, so the result is
 * worked out anew at each render, and a missing filter gives empty texts and false flags.
 */
import { useTranslation } from "react-i18next";
import { getYear } from "../../../core/dates/dates";
import type { RangeFilter, UsersArgsFilter } from "../../../core/graphql/types.generated";
import { isNode } from "../../../features/targeting/membership-criteria/companyTree";
import { subsidiaryNames } from "./subsidiaryNames";
import { useSubventionFunnelSubsidiaryTreeQuery } from "./useSummaryCohortCriteria.generated";

/** The criteria of an audience in words; ages in years, seniority in days. */
export interface SummaryCohortCriteria {
  noChildren: boolean;
  withChildren: boolean;
  childrenGte?: number | undefined;
  childrenLte?: number | undefined;
  contract: string;
  jobTitle: string;
  role: string;
  seniority?: RangeFilter | null | undefined;
  status: string;
  subsidiary: string;
  worksite: string;
}

/**
 * A missing filter, a missing list and an empty list all give an empty text.
 */
const listOf = (filter: { in?: readonly string[] | null } | null | undefined): string =>
  filter?.in?.join(", ") ?? "";

/**
 * Subtracts calendar years only, so month and day play no part: a birth in 2015 gives 10
 * throughout 2025.
 */
const yearsSince = (date: Date | null | undefined): number | undefined =>
  date ? new Date().getFullYear() - getYear(date) : undefined;

export const useSummaryCohortCriteria = (
  query: UsersArgsFilter | null | undefined,
): SummaryCohortCriteria => {
  const { t } = useTranslation("cohort", { keyPrefix: "criterias" });
  const { data } = useSubventionFunnelSubsidiaryTreeQuery();
  // Undefined until the query has answered; the subsidiary text stays empty until then.
  const tree = data?.viewer?.company?.subsidiaryTree;
  const { SOME, NONE } = query?.beneficiaries ?? {};
  // Relationship and status must both match, so a filter on another relationship sets neither
  // flag.
  const isChild = (some: typeof SOME) =>
    some?.relationship?.is === "CHILD" && some.status?.is === "ACCEPTED";
  const membership = query?.companyMembership;
  const roles = { ADMIN: t("roles.values.admin"), MEMBER: t("roles.values.member") };
  // Keyed by plain string, so a status without a label here falls back to an empty text.
  const statuses: Record<string, string> = {
    ACTIVATED: t("status.values.activated"),
    CREATED: t("status.values.created"),
    INVITED: t("status.values.invited"),
  };
  return {
    noChildren: isChild(NONE),
    withChildren: isChild(SOME),
    // The latest birth makes the lowest age.
    childrenGte: yearsSince(SOME?.birthDate?.lte),
    childrenLte: yearsSince(SOME?.birthDate?.gte),
    contract: listOf(membership?.contract),
    jobTitle: listOf(membership?.jobTitle),
    role: membership?.role?.in?.map((role) => roles[role]).join(", ") ?? "",
    seniority: membership?.seniority,
    status: query?.status?.in?.map((status) => statuses[status] ?? "").join(", ") ?? "",
    subsidiary: subsidiaryNames(membership?.company?.id?.in, isNode(tree) ? tree : undefined),
    worksite: listOf(membership?.worksite),
  };
};
