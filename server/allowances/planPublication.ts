import type { Context } from "../context";
import { notify } from "../notifications/notify";
import type { AllowanceRecord } from "./records";
import { isInForce } from "./state";

/** On its first day its grantees hear of an allowance, unless it has been deleted by then. */
export const planPublication = (
  { at, db, now }: Pick<Context, "at" | "db" | "now">,
  { id, companyId, startsAt }: AllowanceRecord,
): void => {
  if (!startsAt) return;
  at(new Date(startsAt), () => {
    const allowance = db.subventions.get(id);
    if (!allowance || !isInForce(allowance, now())) return;
    for (const { userId } of db.subventionGrants.where(({ subventionId }) => subventionId === id))
      if (db.users.get(userId)?.status === "ACTIVATED")
        notify({ db, now }, userId, {
          type: "SUBVENTION_PUBLISHED",
          targetId: id,
          authorId: companyId,
        });
  });
};
