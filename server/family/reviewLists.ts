/*
 * Lists the beneficiaries and papers of a company and of those below it. Each resolver first
 * narrows the records to these companies, then hands them to listOf with a table that says which
 * values a filter or sort name stands for.
 */
import type { Database } from "../database";
import { personTest } from "../people/members";
import type { UserRecord } from "../people/records";
import type { Fields } from "../query/fields";
import { listOf, type ListArgs } from "../query/list";
import type { Resolvers } from "../resolvers";
import { companiesWithin } from "../targeting/audience";
import type { BeneficiaryRecord, ProofFileRecord } from "./records";

/**
 * Last name first, so that sorting goes by it: Nina Rousseau becomes "Rousseau Nina". An unknown
 * user stays undefined.
 */
const nameOf = (user: Pick<UserRecord, "firstName" | "lastName"> | undefined) =>
  user && `${user.lastName} ${user.firstName}`;

const beneficiaryFields = (db: Database): Fields<BeneficiaryRecord> => ({
  statuses: ({ status }) => status,
  beneficiary: nameOf,
  user: ({ userId }) => nameOf(db.users.get(userId)),
  // Whoever accepted comes first, and the one who rejected is used only if nobody accepted.
  reviewer: ({ acceptedById, rejectedById }) => nameOf(db.users.get(acceptedById ?? rejectedById)),
});

const proofFileFields = (db: Database): Fields<ProofFileRecord> => ({
  statuses: ({ status }) => status,
  companyConfigIds: ({ configId }) => configId,
  companyConfig: ({ configId }) => db.proofFileConfigs.get(configId)?.name,
  userName: ({ userId }) => nameOf(db.users.get(userId)),
  reviewer: ({ reviewerId }) => nameOf(db.users.get(reviewerId)),
  fullNameOrEmail: ({ userId }) => {
    // The empty object lets an unknown user give three undefined values instead of throwing.
    const { firstName, lastName, email } = db.users.get(userId) ?? {};
    return [firstName, lastName, email];
  },
});

/** What the people of a company, and of those below it, have handed in. */
export const reviewResolvers: Resolvers = {
  Company: {
    beneficiaryPagination: (
      { id }: { id: string },
      { filter, ...args }: ListArgs & { filter?: { user?: object | null } | null },
      { db, now },
    ) => {
      const companies = companiesWithin(db, id);
      // The condition on the user is tested by personTest and kept out of the rest. The table
      // below also has a user entry, which is a name, and the condition would be held against
      // that.
      const { user: wanted, ...rest } = filter ?? {};
      const isMeant = personTest(db, now(), wanted);
      const found = db.beneficiaries.where(({ companyId, userId }) => {
        // A record without a company, from a company outside the set or with an unknown user is
        // left out.
        const user = companyId && companies.has(companyId) ? db.users.get(userId) : undefined;
        return user !== undefined && isMeant(user);
      });
      return listOf(found, { ...args, filter: rest }, beneficiaryFields(db));
    },
    proofFilesPagination: ({ id }: { id: string }, args: ListArgs, { db }) => {
      const companies = companiesWithin(db, id);
      const found = db.proofFiles.where(
        ({ companyId }) => companyId !== null && companies.has(companyId),
      );
      return listOf(found, args, proofFileFields(db));
    },
  },
};
