import type { AdminUserRouteContext } from "../user-detail-layout/userGuard";

/** One of an employee's family, as their administrators see them. */
export type ReviewedBeneficiary =
  AdminUserRouteContext["user"]["beneficiariesPagination"]["nodes"][number];
