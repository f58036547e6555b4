import type { UserRecord } from "../people/records";
import { listOf, type ListArgs } from "../query/list";
import type { Resolvers } from "../resolvers";
import { mangopayUserOf } from "./canBePaid";
import type { MangopayUserRecord } from "./records";

export const walletResolvers: Resolvers = {
  User: {
    kycStatus: ({ id }: UserRecord, _args, { db }) => mangopayUserOf(db, id)?.kycStatus ?? "NONE",
    mangopayUser: ({ id }: UserRecord, _args, { db }) => mangopayUserOf(db, id) ?? null,
  },
  MangopayUser: {
    bankAccountsPagination: ({ userId }: MangopayUserRecord, args: ListArgs, { db }) =>
      listOf(
        db.mangopayBankAccounts.where((account) => account.userId === userId),
        args,
      ),
  },
};
