/*
 * Finds events, sessions and the viewer for a request, and throws where the viewer may not go on.
 * There are two levels of access: running an event, which takes an administrator who reaches its
 * company, and seeing it, which is wider. The lookups for either answer with the same error
 * whether a record is missing, deleted or closed to the viewer, so the answer does not tell which.
 */
import { reaches } from "../access/reach";
import type { Context } from "../context";
import { ApiError } from "../errors";
import type { UserRecord } from "../people/records";
import { isInvited } from "./invited";
import { placesAt } from "./places";
import type { GatheringRecord, GatheringSessionRecord } from "./records";
import { statusOf } from "./status";

const eventNotFound = () => new ApiError("gathering/not-found", "No such event");
const sessionNotFound = () => new ApiError("gathering-session/not-found", "No such session");

export const isHost = (context: Context, { hostId }: GatheringRecord): boolean =>
  context.isAdmin && reaches(context, hostId);

/** An event is there for its audience, for those who hold places, and for those who run it. */
export const maySee = (context: Context, gathering: GatheringRecord): boolean => {
  const { viewer } = context;
  // Comes before the check for hosts, so a deleted event is hidden from them too.
  if (!viewer || gathering.deletedAt) return false;
  if (isHost(context, gathering)) return true;
  // A draft is seen by its hosts alone. Places count only while they are held, so an unpaid
  // registration that has run out no longer opens the event.
  return (
    statusOf(context, gathering) !== "DRAFT" &&
    (isInvited(context, gathering, viewer) || placesAt(context, gathering, viewer.id) > 0)
  );
};

/** The event that an administrator is about to change. */
export const hostedEvent = (context: Context, id: string): GatheringRecord => {
  const gathering = context.db.gatherings.get(id);
  if (!gathering || gathering.deletedAt || !isHost(context, gathering)) throw eventNotFound();
  return gathering;
};

/** Another tab, or an old link, may still offer its forms. */
export const checkNotCancelled = ({ cancelledAt }: GatheringRecord): void => {
  if (cancelledAt) throw new ApiError("gathering/forbidden-update", "It is cancelled");
};

/**
 * Deleted and cancelled events are returned as well; callers that care must look at those dates
 * themselves.
 */
export const eventOf = (
  { db }: Pick<Context, "db">,
  { gatheringId }: GatheringSessionRecord,
): GatheringRecord => {
  const gathering = db.gatherings.get(gatheringId);
  if (!gathering) throw eventNotFound();
  return gathering;
};

export const hostedSession = (context: Context, id: string): GatheringSessionRecord => {
  const session = context.db.gatheringSessions.get(id);
  // The deletion of the event itself is not looked at here, only that of the session.
  if (!session || session.deletedAt || !isHost(context, eventOf(context, session)))
    throw sessionNotFound();
  return session;
};

/** The session of an event that the viewer may see. */
export const seenSession = (context: Context, id: string): GatheringSessionRecord => {
  const session = context.db.gatheringSessions.get(id);
  if (!session || session.deletedAt || !maySee(context, eventOf(context, session)))
    throw sessionNotFound();
  return session;
};

/**
 * For code that needs a signed-in person: it gives a user or throws, so callers need no check of
 * their own.
 */
export const viewerOf = ({ viewer }: Context): UserRecord => {
  if (!viewer) throw new ApiError("auth/login-required", "Sign in first");
  return viewer;
};
