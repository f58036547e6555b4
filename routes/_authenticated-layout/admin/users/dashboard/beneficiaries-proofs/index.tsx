/*
 * Validates the beneficiary proofs search with a schema kept beside the feature it serves.
 */
import { createFileRoute } from "@tanstack/react-router";
import { beneficiarySearch } from "../../../../../../admin/users/beneficiaries-review/beneficiarySearch";

export const Route = createFileRoute(
  "/_authenticated-layout/admin/users/dashboard/beneficiaries-proofs/",
)({ validateSearch: beneficiarySearch });
