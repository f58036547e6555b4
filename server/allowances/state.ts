import type { AllowanceRecord, AllowanceState } from "./records";

const parisDay = new Intl.DateTimeFormat("sv-SE", { timeZone: "Europe/Paris" });

/** Where an allowance stands now: it opens by itself, and closes at the end of its last day. */
export const stateOf = (
  { state, startsAt, endsAt }: AllowanceRecord,
  now: Date,
): AllowanceState => {
  const opened = state === "READY" && startsAt !== null && new Date(startsAt) <= now;
  const isOpen = opened || state === "PUBLISHED";
  if (isOpen && endsAt !== null && parisDay.format(new Date(endsAt)) < parisDay.format(now))
    return "COMPLETED";
  return isOpen ? "PUBLISHED" : state;
};

/** Its last moment has passed, though it may still be shown until midnight. */
export const hasEnded = ({ endsAt }: AllowanceRecord, now: Date): boolean =>
  endsAt !== null && new Date(endsAt) <= now;

/** Something can be bought with it at this moment. */
export const isInForce = (allowance: AllowanceRecord, now: Date): boolean =>
  stateOf(allowance, now) === "PUBLISHED" && !hasEnded(allowance, now);
