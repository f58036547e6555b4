/*
 * Derives the starting values of a new session from a stored one, with an id of its own and with
 * tickets that carry neither id nor sold count.
 */
import { isPast } from "../../../core/dates/dates";
import { chosenSessionName } from "../session-form/chosenSessionName";
import type { GatheringSessionFormValues } from "../session-form/gatheringSessionFormValues";

const dates = ["registrationStart", "registrationEnd", "sessionStart", "sessionEnd"] as const;

/** A new session like a stored one. What is past has to be chosen again. */
export const copySession = (
  session: GatheringSessionFormValues,
  name: string,
): Partial<GatheringSessionFormValues> => {
  const copy: Partial<GatheringSessionFormValues> = {
    ...session,
    id: crypto.randomUUID(),
    name: chosenSessionName(session) && name,
    prices: session.prices.map(({ id: _id, ticketsCount: _count, ...price }) => price),
  };
  // Each date is judged alone: if only the registration start has passed, the other dates are
  // kept.
  for (const date of dates) if (isPast(session[date])) delete copy[date];
  return copy;
};
