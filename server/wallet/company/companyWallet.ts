import { parisDay } from "../../parisDay";
import type { Database } from "../../database";
import { hashText } from "../../random";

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

/** The provider's own account. */
const sharedIban = "FR5714508000305934127158121";

/** The account number that belongs to one company's wallet, with the check digits of both its ends. */
const ownIban = (companyId: string): string => {
  const account = `1450800070${String(hashText(companyId)).padStart(11, "0")}`;
  const key = 97n - (BigInt(`${account}00`) % 97n);
  const number = `${account}${String(key).padStart(2, "0")}`;
  // The letters of "FR" count as 15 and 27.
  const check = 98n - (BigInt(`${number}152700`) % 97n);
  return `FR${String(check).padStart(2, "0")}${number}`;
};

/** Where a declared transfer goes. */
export const declaredAccount = {
  bankAccountOwnerName: bank.ownerName,
  bankAccountIBAN: sharedIban,
  bankAccountBIC: bank.BIC,
  bankAccountAddress: bank.address,
};

/** The account that belongs to one wallet. */
export const aliasOf = (companyId: string) => ({
  __typename: "MangopayBankingAlias",
  id: `alias-${companyId}`,
  IBAN: ownIban(companyId),
  BIC: bank.BIC,
});

/** What the bank finds a transfer by. */
export const wireReference = (number: number, now: Date): string =>
  `PLV${parisDay(now).slice(2).replaceAll("-", "")}${String(number).padStart(4, "0")}`;
