import { parisDay } from "../../parisDay";
import type { Database } from "../../database";

const prefix = "mangopay-";

/** The company whose account at the payment provider this is; undefined for an employee's. */
export const companyOfAccount = (db: Database, accountId: string) =>
  accountId.startsWith(prefix) ? db.companies.get(accountId.slice(prefix.length)) : undefined;

const bank = {
  BIC: "PLNVFRPPXXX",
  ownerName: "Plenvo Paiements",
  address: {
    __typename: "Address",
    id: "address-plenvo-payments",
    address1: "21 rue du Change",
    address2: null,
    zip: "75002",
    city: "Paris",
    province: null,
    country: "FR",
    formattedAddress: "21 rue du Change, 75002 Paris, France",
  },
} as const;

/** Account numbers of the provider. */
const accounts = { declared: "FR5714508000305934127158121", own: "FR3914508000700112233445566" };

/** Where a declared transfer goes. */
export const declaredAccount = {
  bankAccountOwnerName: bank.ownerName,
  bankAccountIBAN: accounts.declared,
  bankAccountBIC: bank.BIC,
  bankAccountAddress: bank.address,
};

/** The account that belongs to one wallet. */
export const aliasOf = (companyId: string) => ({
  __typename: "MangopayBankingAlias",
  id: `alias-${companyId}`,
  IBAN: accounts.own,
  BIC: bank.BIC,
});

/** What the bank finds a transfer by. */
export const wireReference = (number: number, now: Date): string =>
  `PLV${parisDay(now).slice(2).replaceAll("-", "")}${String(number).padStart(4, "0")}`;
