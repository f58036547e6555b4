import type { Database } from "../database";

export const mangopayUserOf = (db: Database, userId: string) =>
  db.mangopayUsers.find((account) => account.userId === userId);

/** Transfers go to people with a confirmed identity and an account that takes them. */
export const canBePaid = (db: Database, userId: string): boolean =>
  mangopayUserOf(db, userId)?.kycStatus === "VALIDATED" &&
  db.mangopayBankAccounts.find((account) => account.userId === userId && account.active) !==
    undefined;
