import { randomUUID } from "node:crypto";
import type { Context } from "../../context";
import type { Database } from "../../database";
import { groupBy } from "../../query/groupBy";
import { mailInvitation } from "../../sign-in/mails";
import type { UserRecord } from "../records";
import type { InvitationRecord } from "./records";

const newestFirst = (a: InvitationRecord, b: InvitationRecord) =>
  b.createdAt.localeCompare(a.createdAt);

export const invitationsOf = (db: Database, userId: string): InvitationRecord[] =>
  db.invitations.where((invitation) => invitation.userId === userId).toSorted(newestFirst);

/** Who has not come yet, and may. */
export const isInvitable = (db: Database, { membershipId, status }: UserRecord): boolean =>
  (status === "CREATED" || status === "INVITED") &&
  db.memberships.get(membershipId)?.deactivatedAt === null;

/** One for each person. An earlier one that never left serves: its mail has failed. */
export const createInvitations = (
  { db, now }: Pick<Context, "db" | "now">,
  people: UserRecord[],
): InvitationRecord[] => {
  const at = now().toISOString();
  const waiting = groupBy(
    db.invitations.where(({ sentAt, status }) => !sentAt && status === "ACTIVE"),
    ({ userId }) => userId,
  );
  return people.map(
    ({ id, companyId }) =>
      waiting.get(id)?.[0] ??
      db.invitations.insert({
        __typename: "Invitation",
        id: randomUUID(),
        companyId,
        userId: id,
        status: "ACTIVE",
        createdAt: at,
        updatedAt: at,
        sentAt: null,
        claimedAt: null,
      }),
  );
};

/** Mails them; from then on their people count as invited. Gives those that were still of use. */
export const sendInvitations = (
  context: Pick<Context, "db" | "now" | "outbox" | "tokens">,
  invitations: InvitationRecord[],
): InvitationRecord[] =>
  invitations.filter((invitation) => {
    const { db, now } = context;
    const user = db.users.get(invitation.userId);
    if (invitation.status !== "ACTIVE" || !user || !isInvitable(db, user)) return false;
    const at = now().toISOString();
    mailInvitation(context, user);
    db.invitations.update(invitation.id, { sentAt: at, updatedAt: at });
    db.users.update(user.id, { status: "INVITED", updatedAt: at });
    return true;
  });

/** Whoever has come in needs no invitation any more. */
export const claimInvitations = (db: Database, userId: string, now: Date): void => {
  const at = now.toISOString();
  const active = invitationsOf(db, userId).filter(({ status }) => status === "ACTIVE");
  for (const [index, { id }] of active.entries())
    db.invitations.update(
      id,
      index === 0
        ? { status: "CLAIMED", claimedAt: at, updatedAt: at }
        : { status: "REVOKED", updatedAt: at },
    );
};
