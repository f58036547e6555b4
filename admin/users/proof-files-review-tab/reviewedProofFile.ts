import type { AdminUserRouteContext } from "../user-detail-layout/userGuard";

/** One of an employee's papers, as their administrators see it. */
export type ReviewedProofFile = AdminUserRouteContext["user"]["proofFiles"][number];
