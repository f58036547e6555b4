/*
 * Builds the variables for the first page of the list query, at most 8 requests; the list adds
 * skip for the later ones.
 */
import type {
  SortDirection,
  SubventionReimbursementRequestStatus,
} from "../../../core/graphql/types.generated";
import type { SubventionReimbursementsListQueryVariables } from "./ReimbursementRequestsReviewPage.generated";

interface Wanted {
  statuses: SubventionReimbursementRequestStatus[];
  direction: SortDirection;
  /** Of a person or an allowance; empty for all. */
  search: string;
}

/**
 * An empty search spreads to nothing and leaves OR out. Otherwise one match is enough, on the
 * email, the user search or the allowance name.
 */
export const reimbursementsVariables = ({ statuses, direction, search }: Wanted) =>
  ({
    take: 8,
    filter: {
      status: { in: statuses },
      ...(search && {
        OR: [
          { user: { email: { contains: search } } },
          { user: { search } },
          { subventions: { name: { contains: search } } },
        ],
      }),
    },
    sorter: { createdAt: direction },
  }) satisfies SubventionReimbursementsListQueryVariables;
