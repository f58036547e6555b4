import type { AdminUserRouteContext } from "../user-record/userGuard";

/** One of an employee's family, as their administrators see them. */
export type ReviewedBeneficiary =
  AdminUserRouteContext["user"]["beneficiariesPagination"]["nodes"][number];
