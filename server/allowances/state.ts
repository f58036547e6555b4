import { parisDay } from "../parisDay";
import type { AllowanceRecord, AllowanceState } from "./records";

/** Where an allowance stands now: it opens by itself, and closes at the end of its last day. */
export const stateOf = (
  { state, startsAt, endsAt }: AllowanceRecord,
  now: Date,
): AllowanceState => {
  if (state !== "READY" && state !== "PUBLISHED") return state;
  if (startsAt !== null && new Date(startsAt) > now) return "READY";
  return endsAt !== null && parisDay(endsAt) < parisDay(now) ? "COMPLETED" : "PUBLISHED";
};

/** Its last moment has passed, though it may still be shown until midnight. */
export const hasEnded = ({ endsAt }: AllowanceRecord, now: Date): boolean =>
  endsAt !== null && new Date(endsAt) <= now;

/** Something can be bought with it at this moment. */
export const isInForce = (allowance: AllowanceRecord, now: Date): boolean =>
  stateOf(allowance, now) === "PUBLISHED" && !hasEnded(allowance, now);
