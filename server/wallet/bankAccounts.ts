/*
 * Creates and updates the bank account that a person is paid on. Both paths clean the input and
 * check the person's data before they write anything. Creation also opens the person's account at
 * the provider, retires earlier bank accounts and then starts the payout of approved requests.
 */
import { randomUUID } from "node:crypto";
import type {
  MangopayBankAccountCreateInput,
  MangopayBankAccountUpdateInput,
} from "../../core/graphql/types.generated";
import { isValidIban, normalizeIban } from "../../core/money/isValidIban";
import type { Context } from "../context";
import { validationError } from "../errors";
import type { UserRecord } from "../people/records";
import { payOutApproved } from "../reimbursements/payOut";
import { checkProviderData } from "./checkProviderData";
import { openMangopayUser } from "./openMangopayUser";
import type { MangopayBankAccountRecord } from "./records";

/**
 * Returns the trimmed name and the normalized IBAN, so that the search for the same account in
 * createBankAccount compares like with like.
 */
const checked = ({ ownerName, IBAN }: MangopayBankAccountUpdateInput) => {
  if (!ownerName.trim()) throw validationError({ ownerName: "isNotEmpty" });
  if (!isValidIban(IBAN)) throw validationError({ IBAN: "isIBAN" });
  return { ownerName: ownerName.trim(), IBAN: normalizeIban(IBAN) };
};

/** A person has one account at a time: a new one takes the place of the one before. */
export const createBankAccount = (
  context: Context,
  user: UserRecord,
  input: MangopayBankAccountCreateInput,
): MangopayBankAccountRecord => {
  const { db, now } = context;
  if (input.type !== "IBAN") throw validationError({ type: "isEnum" });
  const values = checked(input);
  // Comes before the provider account is opened, so that refused data leaves nothing behind.
  checkProviderData(user, now());
  openMangopayUser(db, user);

  const before = db.mangopayBankAccounts.where(
    ({ userId, active }) => active && userId === user.id,
  );
  // Sent again, because its answer was lost.
  const same = before.find(({ IBAN }) => IBAN === values.IBAN);
  // Only the owner's name can change here. The account keeps its id, and no second payout is
  // started.
  if (same) return db.mangopayBankAccounts.update(same.id, values);
  for (const account of before) account.active = false;
  const account = db.mangopayBankAccounts.insert({
    __typename: "MangopayBankAccount",
    id: randomUUID(),
    companyId: user.companyId,
    userId: user.id,
    active: true,
    ...values,
  });
  // Has to follow the insert: canBePaid finds no active account for a new person before it.
  payOutApproved(context, user.id);
  return account;
};

/**
 * Changes the account in place: its id and active state stay, and no payout is started.
 */
export const updateBankAccount = (
  { db, now }: Context,
  user: UserRecord,
  account: MangopayBankAccountRecord,
  input: MangopayBankAccountUpdateInput,
): MangopayBankAccountRecord => {
  const values = checked(input);
  checkProviderData(user, now());
  return db.mangopayBankAccounts.update(account.id, values);
};
