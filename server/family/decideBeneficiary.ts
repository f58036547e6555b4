/*
 * Records the company's verdict on a waiting beneficiary and reminds employees of a rejected one.
 * Both paths check the status first, then send a notification and a mail to the employee; only a
 * decision goes on to change the record. There is no separate flag for acceptance: a null
 * rejectedType stands for it.
 */
import type { BeneficiaryRejectedType } from "../../core/graphql/types.generated";
import type { Desk } from "../decisions";
import { ApiError } from "../errors";
import { notify } from "../notifications/notify";
import { mailDecision } from "./mailDecision";
import type { BeneficiaryRecord } from "./records";

export interface BeneficiaryVerdict {
  /** Null when the person is accepted. */
  rejectedType: BeneficiaryRejectedType | null;
  /** The administrator's own words, where no known reason fits. */
  rejectedReason?: string | null | undefined;
  /**
   * Null when the caller names no reviewer, as decideFamily does.
   */
  reviewerId: string | null;
}

const nameOf = ({ firstName, lastName }: BeneficiaryRecord) => `${firstName} ${lastName}`;

const checkStatus = ({ status }: BeneficiaryRecord, wanted: BeneficiaryRecord["status"]) => {
  if (status !== wanted)
    throw new ApiError("beneficiary/already-processed", "Nothing waits for a decision");
};

export const decideBeneficiary = (
  desk: Desk,
  beneficiary: BeneficiaryRecord,
  { rejectedType, rejectedReason, reviewerId }: BeneficiaryVerdict,
): BeneficiaryRecord => {
  // Keeps a second decision from sending another mail or replacing the first verdict.
  checkStatus(beneficiary, "PENDING");
  const { userId, companyId, id } = beneficiary;
  const accept = rejectedType === null;
  notify(desk, userId, {
    type: accept ? "BENEFICIARY_ACCEPTED" : "BENEFICIARY_REJECTED",
    targetId: id,
    authorId: companyId,
  });
  mailDecision(desk, userId, {
    subject: accept ? "Votre ayant droit est validé" : "Votre ayant droit est à compléter",
    text: `votre demande pour ${nameOf(beneficiary)} a été ${accept ? "validée" : "refusée"}.`,
    path: "/account/beneficiaries",
  });
  // Writes both outcomes in full, so that only one of the two reviewer fields can be set. The
  // reason is kept for OTHER alone: with "EXPIRED_DOCUMENT" the type says it all and the text
  // becomes null.
  return desk.db.beneficiaries.update(id, {
    status: accept ? "ACCEPTED" : "REJECTED",
    rejectedType,
    rejectedReason: rejectedType === "OTHER" ? (rejectedReason ?? null) : null,
    acceptedById: accept ? reviewerId : null,
    rejectedById: accept ? null : reviewerId,
    updatedAt: desk.now().toISOString(),
  });
};

/** Asks an employee again to complete what was rejected. */
export const remindOfRejection = (desk: Desk, beneficiary: BeneficiaryRecord): void => {
  // Changes nothing on the record, so the same rejection can be recalled more than once.
  checkStatus(beneficiary, "REJECTED");
  const { userId, companyId, id } = beneficiary;
  notify(desk, userId, {
    type: "BENEFICIARY_REJECTED_FOLLOW_UP",
    targetId: id,
    authorId: companyId,
  });
  mailDecision(desk, userId, {
    subject: "Votre ayant droit attend d’être complété",
    text: `il reste des informations à corriger pour ${nameOf(beneficiary)}.`,
    path: "/account/beneficiaries",
  });
};
