/*
 * Mounts the reimbursement requests as a sibling tab of the allowance list, inside the same
 * company page.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { SubventionReimbursementsPage } from "../../../../../admin/allowances/reimbursement-requests-review-page/SubventionReimbursementsPage";

export const Route = createLazyFileRoute(
  "/_authenticated-layout/admin/subventions/list/reimbursements",
)({ component: SubventionReimbursementsPage });
