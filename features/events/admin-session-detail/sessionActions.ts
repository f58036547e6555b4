import type { GatheringStatus } from "../../../core/graphql/types.generated";
import type { GatheringAdminSessionSettingsButtonSessionFragment } from "./AdminSessionDetail.generated";

type Session = Pick<
  GatheringAdminSessionSettingsButtonSessionFragment,
  | "cancelledAt"
  | "currentPaidTicketCount"
  | "currentTicketCount"
  | "registrationEnd"
  | "registrationStart"
  | "sessionEnd"
>;

/** `now` is drawn from time to time: what has just been ended is over at once. */
export const isOver = (date: Date, now: Date): boolean =>
  date.getTime() <= Math.max(now.getTime(), Date.now());

interface Circumstances {
  status: GatheringStatus;
  activeSessionCount: number;
  now: Date;
}

/** What can be done with a session at the moment. */
export const sessionActions = (
  session: Session,
  { status, activeSessionCount, now }: Circumstances,
) => {
  const isCancelled = Boolean(session.cancelledAt) || status === "CANCELLED";
  const hasEnded = isOver(session.sessionEnd, now);
  const isClosed = isOver(session.registrationEnd, now);
  const isOnlyOne = activeSessionCount <= 1;
  // People who have paid must get their money back first.
  const isPaidFor = session.currentPaidTicketCount > 0 && session.currentTicketCount > 0;
  return {
    stop: !isCancelled && !isClosed && isOver(session.registrationStart, now),
    cancel: !isCancelled && !hasEnded && !isOnlyOne && !isPaidFor,
    delete: (isCancelled || hasEnded) && !isOnlyOne,
    update: !isCancelled && !hasEnded,
    duplicate: status !== "CANCELLED",
    addPrice: !isCancelled && !hasEnded && !isClosed,
  };
};
