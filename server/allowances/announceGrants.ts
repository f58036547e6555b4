import type { Context } from "../context";
import { notify } from "../notifications/notify";
import type { UserRecord } from "../people/records";
import { grantOf } from "./grants";
import type { AllowanceRecord } from "./records";
import { isInForce } from "./state";

/**
 * Tells those who hold an allowance in force, each person once. Who can't sign in yet, or no longer,
 * hears of it when they can.
 */
export const announceGrants = (
  { db, now }: Pick<Context, "db" | "now">,
  allowance: AllowanceRecord,
  people: UserRecord[] = db.users.all(),
): void => {
  if (!isInForce(allowance, now())) return;
  for (const { id: userId, membershipId, status } of people) {
    const grant = grantOf(db, allowance.id, userId);
    const isHere = status === "ACTIVATED" && !db.memberships.get(membershipId)?.deactivatedAt;
    if (!grant || grant.isAnnounced || !isHere) continue;
    grant.isAnnounced = true;
    notify({ db, now }, userId, {
      type: "SUBVENTION_PUBLISHED",
      targetId: allowance.id,
      authorId: allowance.companyId,
    });
  }
};
