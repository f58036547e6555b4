/*
 * Passes a decision to the beneficiary or the paper that has the id, looking among beneficiaries
 * first, and returns false when neither does.
 */
import type { BeneficiaryRejectedType } from "../../core/graphql/types.generated";
import type { Decide } from "../decisions";
import { decideBeneficiary } from "./decideBeneficiary";
import { decidePaper } from "./decidePaper";

const rejectedTypes: readonly BeneficiaryRejectedType[] = [
  "BENEFICIARY_ALREADY_EXIST",
  "EXPIRED_DOCUMENT",
  "INVALID_DOCUMENT",
  "INVALID_INFORMATIONS",
  "UNREADABLE_DOCUMENT",
];

/** The reason is one of the known ones, or the administrator's own words. */
export const decideFamily: Decide = (desk, id, { accept, reason }) => {
  const beneficiary = desk.db.beneficiaries.get(id);
  const paper = desk.db.proofFiles.get(id);
  // "EXPIRED_DOCUMENT" stays as it is; free words or no reason at all become OTHER. Null tells
  // decideBeneficiary that the person is accepted.
  const rejectedType = accept ? null : (rejectedTypes.find((type) => type === reason) ?? "OTHER");
  if (beneficiary)
    decideBeneficiary(desk, beneficiary, {
      rejectedType,
      rejectedReason: reason,
      reviewerId: null,
    });
  else if (paper) decidePaper(desk, paper, { accept, reason, reviewerId: null });
  else return false;
  return true;
};
