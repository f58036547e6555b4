import type { Database } from "../database";
import type { UserRecord } from "../people/records";
import { mangopayUserOf } from "./canBePaid";
import type { MangopayUserRecord } from "./records";

/** The person's account at the payment provider, which begins with the first thing asked of it. */
export const openMangopayUser = (db: Database, { id, companyId }: UserRecord): MangopayUserRecord =>
  mangopayUserOf(db, id) ??
  db.mangopayUsers.insert({
    __typename: "MangopayUser",
    id: `mangopay-${id}`,
    companyId,
    userId: id,
    kycStatus: "NONE",
  });
