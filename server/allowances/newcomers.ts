import type { Context } from "../context";
import type { UserRecord } from "../people/records";
import { announceGrants } from "./announceGrants";
import { addGrantees, isFrozen } from "./grantees";
import { grantOf } from "./grants";
import type { AllowanceRecord } from "./records";
import { stateOf } from "./state";

type Moment = Pick<Context, "db" | "now">;

const takesNewcomers = (allowance: AllowanceRecord, now: Date): boolean => {
  const state = stateOf(allowance, now);
  return (state === "READY" || state === "PUBLISHED") && !isFrozen(allowance, now);
};

/** The allowances that each request has looked through. */
const settled = new WeakMap<Moment, Set<AllowanceRecord>>();

/**
 * An open allowance goes to everybody who has come to belong to its audience. Its fields all ask for it:
 * the first one in a request does it.
 */
export const admitNewcomers = (moment: Moment, allowance: AllowanceRecord): AllowanceRecord => {
  const known = settled.get(moment) ?? new Set();
  if (known.has(allowance)) return allowance;
  settled.set(moment, known.add(allowance));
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
    const grant = grantOf(moment.db, allowance.id, person.id);
    if (grant) announceGrants(moment, allowance, [grant]);
  }
};
