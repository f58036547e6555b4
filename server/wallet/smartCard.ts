/*
 * Records whether a person has given the card partner enough data, and makes the address that
 * leads to the card. completeOnboarding must have succeeded first, since createCardLogin refuses a
 * person whose record is missing or not completed.
 */
import { randomBytes } from "node:crypto";
import type { SorewardsUserCreateInput } from "../../core/graphql/types.generated";
import type { Context } from "../context";
import type { Database } from "../database";
import { ApiError, validationError } from "../errors";
import type { UserRecord } from "../people/records";
import type { SorewardsUserRecord } from "./records";

const loginLasts = 2 * 60 * 1000;

export const sorewardsUserOf = (db: Database, id: string): SorewardsUserRecord | undefined =>
  db.sorewardsUsers.find(({ userId }) => userId === id);

/** The partner keeps what it is told; only that it knows enough is kept here. */
export const completeOnboarding = (
  db: Database,
  { id, companyId }: UserRecord,
  { tos, phoneNumber, ...texts }: SorewardsUserCreateInput,
): SorewardsUserRecord => {
  // The rest of the input, without tos and phoneNumber. Empty fields are reported together; a
  // field left out isn't counted as empty.
  const empty = Object.entries(texts).filter(([, text]) => text === "");
  if (empty.length)
    throw validationError(Object.fromEntries(empty.map(([field]) => [field, "isNotEmpty"])));
  // A plus sign, then 8 to 15 digits that don't begin with 0: +33612345678 passes, 0612345678
  // doesn't.
  if (!/^\+[1-9]\d{7,14}$/.test(phoneNumber))
    throw validationError({ phoneNumber: "isPhoneNumber" });
  if (!tos) throw validationError({ tos: "isTrue" });
  const known = sorewardsUserOf(db, id);
  // The seed already makes a record for the demo employee, so a second insert would give that
  // person two.
  if (known) return db.sorewardsUsers.update(known.id, { onboardingCompleted: true });
  return db.sorewardsUsers.insert({
    __typename: "SorewardsUser",
    id: `sorewards-${id}`,
    companyId,
    userId: id,
    onboardingCompleted: true,
  });
};

/** An address that signs the person in at the partner's, once and soon. */
export const createCardLogin = (
  { db, now, origin, language }: Context,
  { id: userId, companyId }: UserRecord,
): string => {
  if (!sorewardsUserOf(db, userId)?.onboardingCompleted)
    throw new ApiError("sorewards-user/onboarding-required", "The partner lacks data");
  // The 24 random bytes become 32 URL-safe characters. A login made at 10:00:00 expires at
  // 10:02:00.
  const { id } = db.cardLogins.insert({
    __typename: "CardLogin",
    id: randomBytes(24).toString("base64url"),
    companyId,
    userId,
    expiresAt: new Date(now().getTime() + loginLasts).toISOString(),
    language,
  });
  return `${origin}/api/smart-card/${id}`;
};
