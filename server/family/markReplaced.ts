/*
 * Orders a person's approved papers of one kind and beneficiary by createdAt, for kinds with a
 * criteria field.
 */
import type { Database } from "../database";
import type { ProofFileRecord } from "./records";

/** Of approved papers that prove the same, only the latest counts. */
export const markReplaced = (
  db: Database,
  { userId, configId, beneficiaryId }: ProofFileRecord,
  at: string,
): void => {
  if (!db.proofFileConfigs.get(configId)?.fields.some(({ isCriteria }) => isCriteria)) return;
  const [latest, ...older] = db.proofFiles
    .where(
      (paper) =>
        paper.userId === userId &&
        paper.configId === configId &&
        paper.beneficiaryId === beneficiaryId &&
        paper.status === "APPROVED",
    )
    .toSorted((a, b) => b.createdAt.localeCompare(a.createdAt));
  // An older paper counts again once its successor is no longer approved.
  if (latest) latest.replacedAt = null;
  // Keeps the first time of replacement on later runs.
  for (const paper of older) paper.replacedAt ??= at;
};
