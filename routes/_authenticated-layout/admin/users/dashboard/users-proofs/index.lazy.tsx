/*
 * Shows the proofs view at the index of users-proofs, inside the dashboard route that is its
 * parent.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { AdminUsersProofsView } from "../../../../../../admin/users/proof-files-review/AdminUsersProofsView";

export const Route = createLazyFileRoute(
  "/_authenticated-layout/admin/users/dashboard/users-proofs/",
)({ component: AdminUsersProofsView });
