import type { Context } from "../context";

/** Forgets papers that nothing proves any more: what people take back, nobody can open again. */
export const eraseUnused = ({ db, uploads }: Context, fileIds: readonly string[]): void => {
  const used = new Set([
    ...db.beneficiaries.all().flatMap(({ proofIds }) => proofIds),
    ...db.proofFiles.all().flatMap((paper) => paper.fileIds),
  ]);
  for (const id of fileIds) if (!used.has(id)) uploads.erase(id);
};
