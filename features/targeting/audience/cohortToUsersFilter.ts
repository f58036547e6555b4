/*
 * Turns an audience from the editor into the API's filter for people. Criteria are written one by
 * one by audienceCriteria and joined, then the unknown conditions are added; the other modes need
 * only ids and the screen's own conditions.
 */
import type {
  CompanyMembershipFilter,
  UsersArgsFilter,
} from "../../../core/graphql/types.generated";
import type { CohortCriteria } from "../editor/cohortCriteria";
import { audienceCriteria, criterionNames } from "./audienceCriteria";
import type { CohortUserFilters, CohortUserValue } from "./cohortUserValue";
import { pruneEmptyFilterValues } from "./pruneEmptyFilterValues";
import { mergeConditions } from "./unknownConditions";

const notDeactivated = { state: { exclude: ["DEACTIVATED" as const] } };

const write = <Name extends CohortCriteria>(name: Name, value: CohortUserFilters[Name]) =>
  audienceCriteria[name].people.write(value);

const cohortFiltersToUsersFilter = (cohort: CohortUserValue): UsersArgsFilter => {
  const { filters, companyId, additionalFilters, unknown = [] } = cohort;
  const within = additionalFilters?.status;
  // The screen's own status counts only when none is chosen; { is: "ACTIVATED" } becomes
  // ["ACTIVATED"].
  const status = filters?.status ?? within?.in ?? (within?.is ? [within.is] : undefined);
  const chosen: CohortUserFilters = { ...filters, status };
  const parts = criterionNames.map((name) => write(name, chosen[name]));
  // Criteria share companyMembership, so their parts are joined here first. Later members win:
  // companyId replaces a company that a criterion wrote.
  const companyMembership: CompanyMembershipFilter = Object.assign(
    {},
    ...parts.map((part) => part.companyMembership),
    notDeactivated,
    companyId && { company: { id: { is: companyId } } },
  );
  const filter = pruneEmptyFilterValues<UsersArgsFilter>(
    Object.assign({}, additionalFilters, ...parts, { companyMembership }),
  );
  // Added after the pruning, so that stored conditions are not pruned themselves.
  return (unknown ?? [])
    .filter((one) => one.filter === "people")
    .reduce((merged, { condition }) => mergeConditions(merged, condition), { ...filter });
};

const writeUsers = ({ userIds, isExclusionMode }: CohortUserValue) => {
  if (isExclusionMode) return { notIn: userIds ?? [] };
  // An empty selection must find nobody, and no person has a null id.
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
