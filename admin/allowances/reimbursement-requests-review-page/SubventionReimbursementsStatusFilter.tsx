/*
 * Defines the status filter as a lazyMenu, from a plain button and an import of the real menu. The
 * change handler is taken out of the props, so the button gets the selection alone.
 */
import type { SubventionReimbursementRequestStatus } from "../../../core/graphql/types.generated";
import { lazyMenu } from "../../../ui/overlays/lazyMenu";
import { StatusFilterButton } from "./StatusFilterButton";

export type ReimbursementStatuses = SubventionReimbursementRequestStatus[];

export interface StatusFilterProps {
  reimbursementStatus: ReimbursementStatuses;
  onReimbursementStatusChange: (statuses: ReimbursementStatuses) => void;
}

export const SubventionReimbursementsStatusFilter = lazyMenu<StatusFilterProps>(
  ({ onReimbursementStatusChange: _onChange, ...props }) => <StatusFilterButton {...props} />,
  () => import("./StatusFilterMenu"),
);
