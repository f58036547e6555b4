/*
 * Answers the household and paper fields by following the ids kept in the records. Lists under a
 * user are looked up by userId, and links to people, files and kinds are resolved one id at a time
 * when the field is asked for. Nothing is written here.
 */
import type { Database } from "../database";
import type { UserRecord } from "../people/records";
import { listOf, type ListArgs } from "../query/list";
import { pageOf } from "../query/page";
import type { Resolvers } from "../resolvers";
import type { BeneficiaryRecord, ProofFileConfigRecord, ProofFileRecord } from "./records";

/**
 * Keeps the order of the ids and skips those without a file, because flatMap flattens the empty
 * list away: with b unknown, a, b, c gives the files of a and c.
 */
const filesOf = (db: Database, ids: string[]) => ids.flatMap((id) => db.files.get(id) ?? []);

const proofFilesOf = (db: Database, userId: string) => db.proofFiles.by("userId", userId);

export const familyResolvers: Resolvers = {
  Query: {
    proofFiles: (_source, { userId }: { userId: string }, { db }) => proofFilesOf(db, userId),
  },

  User: {
    beneficiariesPagination: ({ id }: UserRecord, args: ListArgs, { db }) =>
      listOf(db.beneficiaries.by("userId", id), args),
    proofFiles: ({ id }: UserRecord, _args, { db }) => proofFilesOf(db, id),
  },

  Company: {
    proofFileCompanyConfigs: ({ id }: { id: string }, _args, { db }) =>
      db.proofFileConfigs.where(({ companyId }) => companyId === id),
  },

  Beneficiary: {
    user: ({ userId }: BeneficiaryRecord, _args, { db }) => db.users.get(userId),
    // Stays null until someone has accepted, and also when that user is no longer found.
    acceptedBy: ({ acceptedById }: BeneficiaryRecord, _args, { db }) =>
      db.users.get(acceptedById) ?? null,
    rejectedBy: ({ rejectedById }: BeneficiaryRecord, _args, { db }) =>
      db.users.get(rejectedById) ?? null,
    proofsPagination: ({ proofIds }: BeneficiaryRecord, _args, { db }) =>
      pageOf(filesOf(db, proofIds)),
    proofFiles: ({ id }: BeneficiaryRecord, _args, { db }) => {
      const papers = db.proofFiles.where(({ beneficiaryId }) => beneficiaryId === id);
      // No papers gives null and not an empty list, so callers must handle both null and a list.
      return papers.length ? papers : null;
    },
  },

  ProofFile: {
    files: ({ fileIds }: ProofFileRecord, _args, { db }) => filesOf(db, fileIds),
    user: ({ userId }: ProofFileRecord, _args, { db }) => db.users.get(userId),
    // Null for papers that concern the employee alone.
    beneficiary: ({ beneficiaryId }: ProofFileRecord, _args, { db }) =>
      db.beneficiaries.get(beneficiaryId) ?? null,
    reviewer: ({ reviewerId }: ProofFileRecord, _args, { db }) => db.users.get(reviewerId) ?? null,
    proofFileCompanyConfig: (
      { configId }: ProofFileRecord,
      _args,
      { db },
    ): ProofFileConfigRecord | undefined => db.proofFileConfigs.get(configId),
  },
};
