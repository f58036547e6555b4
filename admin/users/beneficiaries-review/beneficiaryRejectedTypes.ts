import type { BeneficiaryRejectedType } from "../../../core/graphql/types.generated";

/** In the order in which administrators choose among them. */
export const beneficiaryRejectedTypes = [
  "BENEFICIARY_ALREADY_EXIST",
  "EXPIRED_DOCUMENT",
  "INVALID_DOCUMENT",
  "INVALID_INFORMATIONS",
  "OTHER",
  "UNREADABLE_DOCUMENT",
] as const satisfies readonly BeneficiaryRejectedType[];
