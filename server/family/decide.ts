import type { BeneficiaryRejectedType } from "../../core/graphql/types.generated";
import type { Database } from "../database";
import type { Decide, Decision, Desk } from "../decisions";
import { ApiError } from "../errors";
import { notify } from "../notifications/notify";
import type { BeneficiaryRecord, ProofFileRecord } from "./records";

const rejectedTypes: readonly BeneficiaryRejectedType[] = [
  "BENEFICIARY_ALREADY_EXIST",
  "EXPIRED_DOCUMENT",
  "INVALID_DOCUMENT",
  "INVALID_INFORMATIONS",
  "UNREADABLE_DOCUMENT",
];

const checkPending = ({ __typename, status }: BeneficiaryRecord | ProofFileRecord) => {
  if (status !== "PENDING")
    throw new ApiError(
      `${__typename === "ProofFile" ? "proof-file" : "beneficiary"}/already-processed`,
      "Nothing waits for a decision",
    );
};

/** The reason is one of the known ones, or the administrator's own words. */
const settleBeneficiary = (
  desk: Desk,
  beneficiary: BeneficiaryRecord,
  { accept, reason }: Decision,
) => {
  checkPending(beneficiary);
  const known = rejectedTypes.find((type) => type === reason);
  desk.db.beneficiaries.update(beneficiary.id, {
    status: accept ? "ACCEPTED" : "REJECTED",
    rejectedType: accept ? null : (known ?? "OTHER"),
    rejectedReason: accept || known ? null : (reason ?? null),
    updatedAt: desk.now().toISOString(),
  });
  notify(desk, beneficiary.userId, {
    type: accept ? "BENEFICIARY_ACCEPTED" : "BENEFICIARY_REJECTED",
    targetId: beneficiary.id,
    authorId: beneficiary.companyId,
  });
};

/** Of approved papers that prove the same, only the latest counts. */
const replaceOlder = (
  db: Database,
  { userId, configId, beneficiaryId }: ProofFileRecord,
  at: string,
) => {
  if (!db.proofFileConfigs.get(configId)?.fields.some(({ isCriteria }) => isCriteria)) return;
  const alike = db.proofFiles
    .where(
      (paper) =>
        paper.userId === userId &&
        paper.configId === configId &&
        paper.beneficiaryId === beneficiaryId &&
        paper.status === "APPROVED" &&
        !paper.replacedAt,
    )
    .toSorted((a, b) => b.createdAt.localeCompare(a.createdAt));
  for (const older of alike.slice(1)) older.replacedAt = at;
};

const settlePaper = (desk: Desk, paper: ProofFileRecord, { accept, reason }: Decision) => {
  checkPending(paper);
  const at = desk.now().toISOString();
  desk.db.proofFiles.update(paper.id, {
    status: accept ? "APPROVED" : "REJECTED",
    metadata: accept || !reason ? paper.metadata : { ...paper.metadata, rejectReason: reason },
    updatedAt: at,
  });
  if (accept) replaceOlder(desk.db, paper, at);
};

export const decideFamily: Decide = (desk, id, decision) => {
  const beneficiary = desk.db.beneficiaries.get(id);
  const paper = desk.db.proofFiles.get(id);
  if (beneficiary) settleBeneficiary(desk, beneficiary, decision);
  else if (paper) settlePaper(desk, paper, decision);
  else return false;
  return true;
};
