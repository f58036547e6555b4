/*
 * Records bank transfers to company wallets and credits them on arrival. A declared transfer is
 * stored as CREATED and settled later, either by a scheduled call or by an explicit decision; an
 * undeclared one is opened and settled in the same call. All of them end in one settling step,
 * which alone changes the balance and tells the administrators.
 */
import { randomUUID } from "node:crypto";
import type { MangopayBankwireDirectPayInCreateInput } from "../../../core/graphql/types.generated";
import { normalizeIban } from "../../../core/money/isValidIban";
import type { Context } from "../../context";
import type { Decide, Desk } from "../../decisions";
import { ApiError, validationError } from "../../errors";
import { notifyAdministrators } from "../../notifications/notifyAdministrators";
import type { PayInRecord } from "../records";
import { aliasOf, companyOfAccount, declaredAccount, wireReference } from "./companyWallet";

const transferTakes = 8000;
/** A billion euros, in cents. */
const most = 1e11;

/** The transfer arrives, or the provider doesn't find it. It counts once. */
const settle = (desk: Desk, payIn: PayInRecord, isFound: boolean): void => {
  // A decision and the scheduled arrival can both reach the same transfer. Only the first finds it
  // CREATED; without this check a transfer of 500 cents could add 1,000.
  if (payIn.status !== "CREATED") return;
  payIn.status = isFound ? "SUCCEEDED" : "FAILED";
  payIn.updatedAt = desk.now().toISOString();
  if (isFound) {
    const { companyId, declaredDebitedFundsAmount: amount } = payIn;
    // A company has no balance row until its first credit, which then creates one with that
    // amount.
    const balance = desk.db.companyBalances.get(companyId);
    if (balance) balance.amount += amount;
    else desk.db.companyBalances.insert({ __typename: "CompanyBalance", id: companyId, amount });
    // The credit dialog promises it.
    notifyAdministrators(desk, companyId, {
      type: "MANGOPAY_BANKWIRE_DIRECT_PAY_IN_UPDATED",
      targetId: payIn.id,
    });
  }
};

/** A transfer on its way to a company's wallet. */
const openPayIn = (
  { db, now }: Pick<Desk, "db" | "now">,
  companyId: string,
  amount: number,
  account: typeof declaredAccount,
): PayInRecord => {
  const createdAt = now().toISOString();
  // The reference takes its number from the count of stored transfers: with 41 present, the new
  // one ends in 0042. Removing records would let a number come up twice on the same day.
  return db.payIns.insert({
    __typename: "MangopayBankwireDirectPayIn",
    id: randomUUID(),
    companyId,
    status: "CREATED",
    declaredDebitedFundsAmount: amount,
    wireReference: wireReference(db.payIns.all().length + 1, now()),
    ...account,
    createdAt,
    updatedAt: createdAt,
  });
};

/** Money arrives on a wallet's own account, without having been declared. False: nobody has it. */
export const receiveTransfer = (
  desk: Desk,
  { iban, amount }: { iban: string; amount: number },
): boolean => {
  // Aliases are computed from company ids and not looked up in a table, so each company's number
  // is worked out and compared. The input is normalized first, because aliases contain no spaces.
  const wanted = normalizeIban(iban);
  const company = desk.db.companies.find(({ id }) => aliasOf(id).IBAN === wanted);
  if (!company) return false;
  // Replaces the shared IBAN with the wallet's own; the owner, BIC and address stay those of the
  // provider.
  const account = { ...declaredAccount, bankAccountIBAN: wanted };
  settle(desk, openPayIn(desk, company.id, amount, account), true);
  return true;
};

export const declarePayIn = (
  context: Context,
  accountId: string,
  { amount, currency }: MangopayBankwireDirectPayInCreateInput,
): PayInRecord => {
  const { db, later } = context;
  const company = companyOfAccount(db, accountId);
  if (!company) throw new ApiError("mangopay-user/not-found", "Not a company's account");
  // Zero, negative and fractional amounts all give "min"; exactly 1e11 is still accepted below.
  if (!Number.isInteger(amount) || amount < 1) throw validationError({ amount: "min" });
  if (amount > most) throw validationError({ amount: "max" });
  if (currency !== "EUR") throw validationError({ currency: "isEnum" });
  const payIn = openPayIn(context, company.id, amount, declaredAccount);
  // The transfer arrives by itself unless decidePayIn settles it earlier, in which case this call
  // does nothing.
  later(transferTakes, () => settle(context, payIn, true));
  return payIn;
};

/** Lets a declared transfer arrive, or get lost. */
export const decidePayIn: Decide = (desk, id, { accept }) => {
  // False means that no transfer has this id. One that is already settled raises an error, since
  // settle would ignore it without a word.
  const payIn = desk.db.payIns.get(id);
  if (!payIn) return false;
  if (payIn.status !== "CREATED") throw new ApiError("mangopay-pay-in/already-processed");
  settle(desk, payIn, accept);
  return true;
};
