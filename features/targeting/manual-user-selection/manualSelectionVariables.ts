import type {
  SortDirection,
  UsersArgsFilter,
  UserStatus,
} from "../../../core/graphql/types.generated";
import type { Sort } from "../../../ui/tables/columns";
import type { CohortManualSelectorQueryVariables } from "./ManualUserSelection.generated";

export const pageSize = 10;

interface Search {
  text: string;
  pageIndex: number;
  sort: Sort | undefined;
  companyId?: string | null | undefined;
  additionalFilters: UsersArgsFilter;
  statusFilter?: readonly UserStatus[] | undefined;
}

const statusOf = (statuses: readonly UserStatus[] = []): UsersArgsFilter["status"] => {
  const [first, ...others] = statuses;
  if (!first) return { in: ["CREATED", "INVITED", "ACTIVATED"] };
  return others.length ? { in: [...statuses] } : { is: first };
};

/** One page of the people among whom an audience is chosen by hand. */
export const manualSelectionVariables = ({
  text,
  pageIndex,
  sort,
  companyId,
  additionalFilters,
  statusFilter,
}: Search): CohortManualSelectorQueryVariables => {
  const search = text.trim();
  const directionOf = (column: string): SortDirection | null =>
    sort?.id === column ? sort.direction : null;
  return {
    take: pageSize,
    skip: pageIndex * pageSize,
    filter: {
      ...additionalFilters,
      ...(search && { search }),
      status: statusOf(statusFilter),
      companyMembership: {
        state: { exclude: ["DEACTIVATED"] },
        ...additionalFilters.companyMembership,
        ...(companyId && { company: { id: { is: companyId } } }),
      },
    },
    sorter: {
      email: directionOf("email"),
      lastName: directionOf("fullName"),
      status: directionOf("status"),
    },
  };
};
