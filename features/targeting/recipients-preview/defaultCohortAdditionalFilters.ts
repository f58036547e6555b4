import type { UsersArgsFilter, UserStatus } from "../../../core/graphql/types.generated";

/** The people of a company who count as recipients unless an audience says otherwise. */
export const defaultCohortAdditionalFilters = (
  companyId: string,
  statuses: UserStatus[] = ["ACTIVATED", "INVITED", "CREATED"],
): UsersArgsFilter => ({
  status: { in: statuses },
  companyMembership: {
    state: { exclude: ["DEACTIVATED"] },
    company: { id: { is: companyId } },
  },
});
