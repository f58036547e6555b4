import { Collection } from "../collection";
import type { MangopayBankAccountRecord, MangopayUserRecord } from "./records";

export const createWalletTables = () => ({
  mangopayUsers: new Collection<MangopayUserRecord>(),
  mangopayBankAccounts: new Collection<MangopayBankAccountRecord>(),
});
