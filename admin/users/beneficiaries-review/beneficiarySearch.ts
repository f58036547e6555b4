/*
 * Builds the review list's search definition from its column ids and statuses.
 */
import { reviewSearch } from "../review/reviewSearch";

const beneficiaryColumns = ["updatedAt", "user", "beneficiary", "status", "reviewer"] as const;

export const beneficiarySearch = reviewSearch(beneficiaryColumns, [
  "ACCEPTED",
  "PENDING",
  "REJECTED",
]);
