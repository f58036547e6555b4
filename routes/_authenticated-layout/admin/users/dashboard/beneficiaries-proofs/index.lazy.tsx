/*
 * Mounts the beneficiary proofs view as a dashboard screen of its own, separate from the single
 * user's tabs.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { AdminBeneficiaryProofsView } from "../../../../../../admin/users/beneficiaries-review/AdminBeneficiaryProofsView";

export const Route = createLazyFileRoute(
  "/_authenticated-layout/admin/users/dashboard/beneficiaries-proofs/",
)({ component: AdminBeneficiaryProofsView });
