/*
 * Connects the wallet's GraphQL fields to the functions that do the work. Mutations pass the
 * person they concern through onlySelf and give the user it returns to the function that writes.
 * Fields of User and MangopayUser read the tables by the person's id, and turn a missing record
 * into null or a default.
 */
import type {
  MangopayBankAccountCreateInput,
  MangopayBankAccountUpdateInput,
  MangopayKycDocumentCreateInput,
  SorewardsUserCreateInput,
  TreasuryUserIbanCreateInput,
} from "../../core/graphql/types.generated";
import { onlySelf } from "../access/onlySelf";
import { ApiError } from "../errors";
import type { UserRecord } from "../people/records";
import { listOf, type ListArgs } from "../query/list";
import type { Resolvers } from "../resolvers";
import { createBankAccount, updateBankAccount } from "./bankAccounts";
import { mangopayUserOf } from "./canBePaid";
import { createKycDocument } from "./identityChecks";
import type { MangopayUserRecord } from "./records";
import { completeOnboarding, createCardLogin, sorewardsUserOf } from "./smartCard";
import { createTreasuryIban, treasuryIbansOf } from "./treasuryIbans";

/**
 * The arguments of a mutation that names the person it acts for.
 */
interface Of<Input> {
  userId: string;
  input: Input;
}

export const walletResolvers: Resolvers = {
  Mutation: {
    mangopayBankAccountCreate: (
      _source,
      { userId, input }: Of<MangopayBankAccountCreateInput>,
      context,
    ) => ({ mangopayBankAccount: createBankAccount(context, onlySelf(context, userId), input) }),
    mangopayBankAccountUpdate: (
      _source,
      {
        mangopayBankAccountId: id,
        input,
      }: { mangopayBankAccountId: string; input: MangopayBankAccountUpdateInput },
      context,
    ) => {
      // The arguments name no person, so the owner is read from the stored account. An unknown id
      // reaches onlySelf as undefined.
      const account = context.db.mangopayBankAccounts.get(id);
      const user = onlySelf(context, account?.userId);
      // Covers both a missing account and one no longer active, and leaves account defined for the
      // update below.
      if (!account?.active)
        throw new ApiError("mangopay-bank-account/not-found", "Another account took its place");
      return { mangopayBankAccount: updateBankAccount(context, user, account, input) };
    },
    mangopayKycDocumentCreateForUser: (
      _source,
      { userId, input }: Of<MangopayKycDocumentCreateInput>,
      context,
    ) => ({ mangopayKycDocument: createKycDocument(context, onlySelf(context, userId), input) }),
    // Takes no userId: the person is the viewer, and without a viewer onlySelf gets undefined.
    treasuryUserIbanCreate: (
      _source,
      { input }: { input: TreasuryUserIbanCreateInput },
      context,
    ) => ({
      userIban: createTreasuryIban(context.db, onlySelf(context, context.viewer?.id), input),
    }),
    sorewardsUserCreate: (_source, { userId, input }: Of<SorewardsUserCreateInput>, context) => ({
      sorewardsUser: completeOnboarding(context.db, onlySelf(context, userId), input),
    }),
    sorewardsUserGenerateLoginUrl: (_source, { userId }: { userId: string }, context) => ({
      url: createCardLogin(context, onlySelf(context, userId)),
    }),
  },

  User: {
    // A person without a provider account reads as NONE, the same status that openMangopayUser
    // gives a new account, so this field alone can't tell the two apart. The mangopayUser field
    // can, being null for the first.
    kycStatus: ({ id }: UserRecord, _args, { db }) => mangopayUserOf(db, id)?.kycStatus ?? "NONE",
    mangopayUser: ({ id }: UserRecord, _args, { db }) => mangopayUserOf(db, id) ?? null,
    ibans: ({ id }: UserRecord, _args, { db }) => treasuryIbansOf(db, id),
    sorewardsUser: ({ id }: UserRecord, _args, { db }) => sorewardsUserOf(db, id) ?? null,
  },

  MangopayUser: {
    // The parent is the provider account; bank accounts are tied to it by userId, not by its own
    // id.
    bankAccountsPagination: ({ userId }: MangopayUserRecord, args: ListArgs, { db }) =>
      listOf(
        db.mangopayBankAccounts.where((account) => account.userId === userId),
        args,
      ),
    // Newest papers first. toReversed works on a copy, so the order that finding the latest papers
    // depends on stays as it is.
    mangopayKycDocumentPagination: ({ userId }: MangopayUserRecord, args: ListArgs, { db }) =>
      listOf(
        db.mangopayKycDocuments.where((document) => document.userId === userId).toReversed(),
        args,
      ),
  },
};
