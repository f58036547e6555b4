import type {
  BeneficiaryListFilter,
  CompanyMembershipFilter,
  CustomFieldFilter,
  UsersArgsFilter,
} from "../../../core/graphql/types.generated";
import type { CohortUserFilters, CohortUserValue, CustomFieldCriterion } from "./cohortUserValue";
import { pruneEmptyFilterValues } from "./pruneEmptyFilterValues";
import { boundsOf, writeProofFiles } from "./writeProofFiles";

const notDeactivated = { state: { exclude: ["DEACTIVATED" as const] } };

const daysOf = (months: number | null | undefined) =>
  typeof months === "number" ? months * 30 : undefined;

const acceptedChild = {
  relationship: { is: "CHILD" as const },
  status: { is: "ACCEPTED" as const },
};

/** Ages count by the year of birth. */
const writeChildren = (
  children: CohortUserFilters["children"],
): BeneficiaryListFilter | undefined => {
  if (children?.has === false) return { NONE: acceptedChild };
  if (!children?.has) return undefined;
  const { gte: youngest, lte: oldest } = children.age ?? {};
  const year = new Date().getFullYear();
  const birthDate = {
    ...(typeof oldest === "number" && { gte: new Date(year - oldest, 0, 1) }),
    ...(typeof youngest === "number" && { lte: new Date(year - youngest, 11, 31) }),
  };
  return { SOME: { ...acceptedChild, ...(children.age && { birthDate }) } };
};

const writeCustomField = (criterion: CustomFieldCriterion): CustomFieldFilter[] => {
  const { key, type, value } = criterion;
  if (!value) return [];
  if (type === "STRING") return value.length ? [{ key, in: value }] : [];
  const isBounded = typeof value.gte === "number" || typeof value.lte === "number";
  return isBounded ? [{ key, ...boundsOf(value) }] : [];
};

const cohortFiltersToUsersFilter = ({ filters, companyId, additionalFilters }: CohortUserValue) => {
  const { contract, jobTitle, role, worksite, subsidiary, seniority } = filters ?? {};
  const within = additionalFilters?.status;
  const status = filters?.status ?? within?.in ?? (within?.is ? [within.is] : undefined);
  const companyMembership: CompanyMembershipFilter = {
    contract: { in: contract },
    company: { id: companyId ? { is: companyId } : { in: subsidiary } },
    jobTitle: { in: jobTitle },
    role: { in: role },
    worksite: { in: worksite },
    seniority: { gte: daysOf(seniority?.gte), lte: daysOf(seniority?.lte) },
    customFields: filters?.customFields?.flatMap(writeCustomField),
    ...notDeactivated,
    ...writeProofFiles(filters?.proofFiles ?? []),
  };
  const beneficiaries = writeChildren(filters?.children);
  return pruneEmptyFilterValues<UsersArgsFilter>({
    ...additionalFilters,
    companyMembership,
    status: { in: status },
    ...(beneficiaries && { beneficiaries }),
  });
};

const writeUsers = ({ userIds, isExclusionMode }: CohortUserValue) => {
  if (isExclusionMode) return { notIn: userIds ?? [] };
  return userIds?.length ? { in: userIds } : { is: null };
};

/** The filter with which the API finds the people of an audience. */
export const cohortToUsersFilter = (cohort?: CohortUserValue | null): UsersArgsFilter => {
  if (cohort?.mode === "FILTER") return cohortFiltersToUsersFilter(cohort);
  const { additionalFilters, companyId } = cohort ?? {};
  return {
    ...(cohort?.mode === "SELECT" && { id: writeUsers(cohort) }),
    ...additionalFilters,
    companyMembership: {
      ...notDeactivated,
      ...additionalFilters?.companyMembership,
      ...(companyId && { company: { id: { is: companyId } } }),
    },
  };
};
