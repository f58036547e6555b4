import type { Context } from "../context";
import { announceGrants } from "./announceGrants";
import type { AllowanceRecord } from "./records";

/** On its first day its grantees hear of an allowance, unless it has been deleted by then. */
export const planPublication = (
  { at, db, now }: Pick<Context, "at" | "db" | "now">,
  { id, startsAt }: AllowanceRecord,
): void => {
  if (!startsAt) return;
  at(new Date(startsAt), () => {
    const allowance = db.subventions.get(id);
    if (allowance) announceGrants({ db, now }, allowance);
  });
};
