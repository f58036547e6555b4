/*
 * Creates the wallet's tables, one typed Collection for each kind of record. Each call makes new
 * collections, so two databases built from separate calls share no rows through them.
 */
import { Collection } from "../collection";
import type {
  CardLoginRecord,
  MangopayBankAccountRecord,
  MangopayKycDocumentRecord,
  MangopayUserRecord,
  PayInRecord,
  SorewardsUserRecord,
  TreasuryUserIbanRecord,
} from "./records";

export const createWalletTables = () => ({
  mangopayUsers: new Collection<MangopayUserRecord>(),
  mangopayBankAccounts: new Collection<MangopayBankAccountRecord>(),
  mangopayKycDocuments: new Collection<MangopayKycDocumentRecord>(),
  payIns: new Collection<PayInRecord>(),
  treasuryUserIbans: new Collection<TreasuryUserIbanRecord>(),
  sorewardsUsers: new Collection<SorewardsUserRecord>(),
  cardLogins: new Collection<CardLoginRecord>(),
});
