/*
 * Finds a paid gathering that depends on one paper: it collects those the person is invited to
 * now, withdraws the paper's approval for a moment, and asks again.
 */
import type { Context } from "../context";
import { audienceOf } from "../events/invited";
import { priceOf, sessionsOf } from "../events/places";
import type { GatheringRecord } from "../events/records";
import type { ProofFileRecord } from "./records";

type Moment = Pick<Context, "db" | "now">;

/**
 * An unknown price counts as 0, so only accepted registrations with a ticket above 0 qualify.
 */
const hasPaid = (moment: Moment, gathering: GatheringRecord, user: string): boolean =>
  sessionsOf(moment, gathering).some((session) =>
    session.registrations.some(
      ({ userId, status, tickets }) =>
        userId === user &&
        status === "ACCEPTED" &&
        tickets.some(({ priceId }) => (priceOf(session, priceId)?.price ?? 0) > 0),
    ),
  );

/** The event for which a person has paid, and to which only this approved paper invites them. */
export const eventPaidThanksTo = (moment: Moment, paper: ProofFileRecord): string | undefined => {
  const user = moment.db.users.get(paper.userId);
  if (!user || paper.status !== "APPROVED") return undefined;
  const isInvited = (gathering: GatheringRecord) =>
    audienceOf(moment, gathering, gathering.access)(user);
  const paid = moment.db.gatherings.where(
    (gathering) => hasPaid(moment, gathering, user.id) && isInvited(gathering),
  );
  // As the audiences would be without the paper.
  paper.status = "REJECTED";
  // Must be worked out before the status is put back, or the paper would count again.
  const lost = paid.find((gathering) => !isInvited(gathering));
  paper.status = "APPROVED";
  return lost?.name;
};
