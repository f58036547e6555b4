import type { Context } from "../context";
import type { UserRecord } from "../people/records";
import { announceGrants } from "./announceGrants";
import { addGrantees, isFrozen } from "./grantees";
import type { AllowanceRecord } from "./records";
import { stateOf } from "./state";

type Moment = Pick<Context, "db" | "now">;

const takesNewcomers = (allowance: AllowanceRecord, now: Date): boolean => {
  const state = stateOf(allowance, now);
  return (state === "READY" || state === "PUBLISHED") && !isFrozen(allowance, now);
};

/** An open allowance goes to everybody who has come to belong to its audience. */
export const admitNewcomers = (moment: Moment, allowance: AllowanceRecord): AllowanceRecord => {
  if (takesNewcomers(allowance, moment.now())) {
    addGrantees(moment, allowance);
    announceGrants(moment, allowance);
  }
  return allowance;
};

/** The same for one person, before anything of theirs is read. */
export const admitPerson = (moment: Moment, person: UserRecord | null): void => {
  if (!person?.companyId) return;
  for (const allowance of moment.db.subventions.all()) {
    if (takesNewcomers(allowance, moment.now())) addGrantees(moment, allowance, [person]);
    announceGrants(moment, allowance, [person]);
  }
};
