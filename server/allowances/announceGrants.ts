import type { Context } from "../context";
import { notify } from "../notifications/notify";
import type { AllowanceRecord, GrantRecord } from "./records";
import { isInForce } from "./state";

/**
 * Tells those who hold an allowance in force, each person once. Who can't sign in yet, or no longer,
 * hears of it when they can.
 */
export const announceGrants = (
  { db, now }: Pick<Context, "db" | "now">,
  allowance: AllowanceRecord,
  grants: GrantRecord[] = db.subventionGrants.by("subventionId", allowance.id),
): void => {
  if (!isInForce(allowance, now())) return;
  for (const grant of grants) {
    if (grant.isAnnounced) continue;
    const { status, membershipId } = db.users.get(grant.userId) ?? {};
    if (status !== "ACTIVATED" || db.memberships.get(membershipId)?.deactivatedAt) continue;
    grant.isAnnounced = true;
    notify({ db, now }, grant.userId, {
      type: "SUBVENTION_PUBLISHED",
      targetId: allowance.id,
      authorId: allowance.companyId,
    });
  }
};
