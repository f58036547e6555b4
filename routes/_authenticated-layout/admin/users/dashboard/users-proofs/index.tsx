/*
 * Checks the search of the users-proofs page with proofSearch before the page can read it.
 */
import { createFileRoute } from "@tanstack/react-router";
import { proofSearch } from "../../../../../../admin/users/proof-files-review/proofSearch";

export const Route = createFileRoute("/_authenticated-layout/admin/users/dashboard/users-proofs/")({
  validateSearch: proofSearch,
});
