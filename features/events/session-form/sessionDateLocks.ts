import { isPast } from "../../../core/dates/dates";
import type { GatheringSessionFormValues } from "./gatheringSessionFormValues";

/** Which dates of a session can't be changed any more. */
export interface SessionDateLocks {
  isSessionStartDisabled?: boolean;
  isSessionEndDisabled?: boolean;
  isRegistrationStartDisabled?: boolean;
  isRegistrationEndDisabled?: boolean;
}

/** A stored session keeps what has begun or ended. */
export const sessionDateLocks = (
  stored: Partial<GatheringSessionFormValues> | undefined,
): SessionDateLocks => {
  if (!stored) return {};
  const isOver = (date: Date | undefined) => Boolean(date) && isPast(date);
  const hasEnded = isOver(stored.sessionEnd);
  const isClosed = isOver(stored.registrationEnd);
  return {
    isSessionStartDisabled: isOver(stored.sessionStart) || (hasEnded && isClosed),
    isSessionEndDisabled: hasEnded,
    isRegistrationStartDisabled: isOver(stored.registrationStart) || isClosed,
    isRegistrationEndDisabled: hasEnded && isClosed,
  };
};
