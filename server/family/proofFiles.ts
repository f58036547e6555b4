/*
 * Lets employees create, submit, correct and delete their own papers. A paper starts as CREATED
 * and becomes PENDING when it is submitted or updated. Changes to an existing paper first
 * establish its owner, then check that its status allows the step, and only then write. Create and
 * update share one content check, which throws before anything is stored or mailed.
 */
import { randomUUID } from "node:crypto";
import type {
  ProofFileCreateInput,
  ProofFileUpdateInput,
} from "../../core/graphql/types.generated";
import { onlySelf } from "../access/onlySelf";
import type { Context } from "../context";
import { ApiError, validationError } from "../errors";
import { mailCompany } from "../people/mailCompany";
import type { Resolvers } from "../resolvers";
import { brokenByFiles } from "./checkFiles";
import { eraseUnused } from "./eraseUnused";
import { readMetadata } from "./proofMetadata";
import type { ProofFileRecord } from "./records";

/** A paper's content once every rule of its kind holds. */
const readContent = (
  { db, company }: Context,
  userId: string,
  input: Omit<ProofFileUpdateInput, "proofFileId">,
) => {
  // A kind that belongs to another company gets the same answer as an unknown one.
  const config = db.proofFileConfigs.get(input.companyConfigId);
  if (
    !config ||
    config.companyId !== company?.id ||
    !company.featureConfig.proofFilesConfig.isEnabled
  )
    throw new ApiError("company-config/not-found", "The company doesn't take such papers");
  const brokenRule = brokenByFiles(db, userId, input.fileIds, "PROOF_FILE");
  if (brokenRule) throw validationError({ fileIds: brokenRule });
  // A beneficiary sent for a kind that takes none is dropped, not refused. An empty id also
  // becomes null.
  const beneficiaryId = (config.hasBeneficiary && input.beneficiaryId) || null;
  if (beneficiaryId && db.beneficiaries.get(beneficiaryId)?.userId !== userId)
    throw new ApiError("beneficiary/not-found", "Unknown beneficiary");
  if (config.name === "schoolCertificate" && !beneficiaryId)
    throw validationError({ beneficiaryId: "required" });
  return {
    configId: config.id,
    beneficiaryId,
    name: input.name.trim() || null,
    metadata: readMetadata(config, input.metadata),
    fileIds: [...input.fileIds],
  };
};

const ownPaper = (context: Context, id: string): ProofFileRecord => {
  const paper = context.db.proofFiles.get(id);
  onlySelf(context, paper?.userId);
  if (!paper) throw new ApiError("proof-file/not-found", "Unknown paper");
  return paper;
};

/**
 * Throws unless the status is among those listed. APPROVED is in no caller's list, so an approved
 * paper stays as it is.
 */
const checkOpen = ({ status }: ProofFileRecord, ...open: ProofFileRecord["status"][]) => {
  if (!open.includes(status))
    throw new ApiError("proof-file/already-processed", `The paper is ${status.toLowerCase()}`);
};

/** Whoever decides for the company hears of a paper that begins to wait. */
const tellCompany = (context: Context, { companyId, status, userId }: ProofFileRecord): void => {
  const user = context.db.users.get(userId);
  // PENDING means that the company has been told already. Callers must therefore call this before
  // they set the new status, or no mail would ever go out.
  if (!user || status === "PENDING") return;
  const name = `${user.firstName} ${user.lastName}`;
  mailCompany(context, companyId, {
    subject: `Justificatif de ${name}`,
    text: `${name} a envoyé un justificatif. Il attend votre décision.`,
    link: { path: "/admin/users/dashboard/users-proofs", label: "Voir les demandes" },
  });
};

export const proofFileResolvers: Resolvers = {
  Mutation: {
    proofFileCreate: (_source, { input }: { input: ProofFileCreateInput }, context) => {
      const { db, now, viewer } = context;
      const user = onlySelf(context, viewer?.id);
      const content = readContent(context, user.id, input);
      const at = now().toISOString();
      // The answer to the first call was lost: its paper serves for this one.
      const known = db.proofFiles.find(
        ({ userId, status, fileIds }) =>
          userId === user.id && status === "CREATED" && fileIds.join() === content.fileIds.join(),
      );
      // The repeated call's content is written over the known paper. The match needs the same file
      // ids in the same order, because the joined lists are compared.
      if (known)
        return { proofFile: db.proofFiles.update(known.id, { ...content, updatedAt: at }) };
      return {
        proofFile: db.proofFiles.insert({
          __typename: "ProofFile",
          id: randomUUID(),
          companyId: user.companyId,
          userId: user.id,
          reviewerId: null,
          status: "CREATED",
          createdAt: at,
          updatedAt: at,
          replacedAt: null,
          ...content,
        }),
      };
    },

    proofFileSubmit: (_source, { proofFileId }: { proofFileId: string }, context) => {
      const paper = ownPaper(context, proofFileId);
      // PENDING is allowed so that a repeated submit succeeds, without a second mail.
      checkOpen(paper, "CREATED", "PENDING");
      tellCompany(context, paper);
      paper.status = "PENDING";
      paper.updatedAt = context.now().toISOString();
      return null;
    },

    proofFileUpdate: (_source, { input }: { input: ProofFileUpdateInput }, context) => {
      const paper = ownPaper(context, input.proofFileId);
      // A paper that waits for a decision can't be changed under the eyes of whoever decides.
      checkOpen(paper, "CREATED", "REJECTED");
      const content = readContent(context, paper.userId, input);
      tellCompany(context, paper);
      // Taken before the update, since afterwards the record may hold the new list.
      const { fileIds } = paper;
      const changed = context.db.proofFiles.update(paper.id, {
        ...content,
        status: "PENDING",
        reviewerId: null,
        updatedAt: context.now().toISOString(),
      });
      // Runs after the update, so a file that the new content still names counts as used and is
      // kept.
      eraseUnused(context, fileIds);
      return { proofFile: changed };
    },

    proofFileDelete: (_source, { proofFileId }: { proofFileId: string }, context) => {
      const paper = ownPaper(context, proofFileId);
      checkOpen(paper, "CREATED", "PENDING", "REJECTED");
      context.db.proofFiles.remove(proofFileId);
      // The paper must be gone from the store first. Otherwise it would itself count as using its
      // files, and none would be erased.
      eraseUnused(context, paper.fileIds);
      return true;
    },
  },
};
