/*
 * Approves or rejects a paper, also reversing an earlier decision, then stores the result, calls
 * markReplaced and mails the owner. Both refusals come before the first write.
 */
import type { Desk } from "../decisions";
import { ApiError } from "../errors";
import { mailDecision } from "./mailDecision";
import { markReplaced } from "./markReplaced";
import type { ProofFileRecord } from "./records";
import { usedThanksTo } from "./usedThanksTo";

export interface PaperVerdict {
  accept: boolean;
  /** A known reason or the administrator's own words. */
  reason?: string | undefined;
  reviewerId: string | null;
}

/** Decisions on papers can be taken back. */
const canBecome = {
  APPROVED: ["CREATED", "PENDING", "REJECTED"],
  REJECTED: ["PENDING", "APPROVED"],
} as const satisfies Record<string, readonly ProofFileRecord["status"][]>;

export const decidePaper = (
  desk: Desk,
  paper: ProofFileRecord,
  { accept, reason, reviewerId }: PaperVerdict,
): void => {
  const status = accept ? "APPROVED" : "REJECTED";
  const from: readonly ProofFileRecord["status"][] = canBecome[status];
  // Repeating the same decision is refused, and a CREATED paper can be approved but not rejected.
  if (!from.includes(paper.status))
    throw new ApiError("proof-file/already-processed", "Nothing waits for a decision");
  // A paper that something already rests on cannot be rejected; the error carries the code and
  // name of that use.
  const used = accept ? undefined : usedThanksTo(desk, paper);
  if (used) throw new ApiError(used.code, used.name);

  // Works on a copy, so the delete leaves the stored metadata alone. An old reason goes with each
  // decision; a new one is added only on a rejection that gives one, and otherwise null metadata
  // stays null.
  const values = { ...paper.metadata };
  delete values.rejectReason;
  const at = desk.now().toISOString();
  desk.db.proofFiles.update(paper.id, {
    status,
    reviewerId,
    replacedAt: null,
    metadata: accept || !reason ? paper.metadata && values : { ...values, rejectReason: reason },
    updatedAt: at,
  });
  markReplaced(desk.db, paper, at);
  mailDecision(desk, paper.userId, {
    subject: accept ? "Votre justificatif est validé" : "Votre justificatif est à remplacer",
    text: `votre justificatif${paper.name ? ` « ${paper.name} »` : ""} a été ${accept ? "validé" : "refusé"}.`,
    path: "/account/proofs",
  });
};
