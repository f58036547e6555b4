/*
 * Ties the groups of the filter to the request statuses behind them, and reads and changes a flat
 * selection by whole groups.
 */
import type { SubventionReimbursementRequestStatus } from "../../../core/graphql/types.generated";

type Status = SubventionReimbursementRequestStatus;

/** What administrators filter by. A request that was withdrawn belongs to none. */
export const reimbursementStatusGroups = {
  VALIDATED: ["PAY_OUT_CREATED", "APPROVED", "PAY_OUT_FAILED", "PAY_OUT_SUCCEEDED"],
  REJECTED: ["REJECTED"],
  WAITING: ["WAITING_FOR_APPROVAL"],
} as const satisfies Record<string, readonly Status[]>;

export type ReimbursementStatusGroup = keyof typeof reimbursementStatusGroups;

/**
 * Keys in the order written above, which is also the order of the menu rows.
 */
export const groupNames = Object.keys(reimbursementStatusGroups) as ReimbursementStatusGroup[];

/**
 * One status is enough: a selection of APPROVED alone counts as VALIDATED.
 */
export const hasGroup = (selected: readonly Status[], group: ReimbursementStatusGroup): boolean =>
  reimbursementStatusGroups[group].some((status) => selected.includes(status));

/**
 * Returns a new array and leaves the given one as it is. A group that is partly selected is
 * removed, not completed.
 */
export const toggleGroup = (
  selected: readonly Status[],
  group: ReimbursementStatusGroup,
): Status[] => {
  const statuses: readonly Status[] = reimbursementStatusGroups[group];
  return hasGroup(selected, group)
    ? selected.filter((status) => !statuses.includes(status))
    : [...selected, ...statuses];
};
