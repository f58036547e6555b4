/*
 * Keeps the bank accounts on which a company's own treasury pays a person. Creation checks the
 * input, brings the IBAN to one form and looks through the person's existing accounts before it
 * inserts.
 */
import { randomUUID } from "node:crypto";
import type { TreasuryUserIbanCreateInput } from "../../core/graphql/types.generated";
import { isValidIban, normalizeIban } from "../../core/money/isValidIban";
import type { Database } from "../database";
import { ApiError, validationError } from "../errors";
import type { UserRecord } from "../people/records";
import type { TreasuryUserIbanRecord } from "./records";

/** The newest first. */
export const treasuryIbansOf = (db: Database, id: string): TreasuryUserIbanRecord[] =>
  db.treasuryUserIbans.where(({ userId }) => userId === id).toReversed();

export const createTreasuryIban = (
  db: Database,
  user: UserRecord,
  { ownerName, iban: typed, label }: TreasuryUserIbanCreateInput,
): TreasuryUserIbanRecord => {
  if (!ownerName.trim()) throw validationError({ ownerName: "isNotEmpty" });
  if (!isValidIban(typed)) throw validationError({ iban: "isIBAN" });
  // Must come before the comparison: the stored IBANs are normalized, so the same number typed in
  // lower case would otherwise pass as new.
  const iban = normalizeIban(typed);
  // Only this person's accounts are compared; someone else may have the same IBAN.
  if (treasuryIbansOf(db, user.id).some((account) => account.iban === iban))
    throw new ApiError("treasury/user-iban/already-exists", "The person has this account already");
  // A label that is missing or blank is stored as null.
  return db.treasuryUserIbans.insert({
    __typename: "TreasuryUserIban",
    id: randomUUID(),
    companyId: user.companyId,
    userId: user.id,
    ownerName: ownerName.trim(),
    iban,
    label: label?.trim() || null,
  });
};
