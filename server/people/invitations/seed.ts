import type { Database } from "../../database";

const day = 24 * 60 * 60 * 1000;

/** The invitations of those who have not answered yet, sent over the last weeks. */
export const seedInvitations = (db: Database, now: Date): void => {
  const invited = db.users.where(({ status }) => status === "INVITED");
  for (const [index, { id, companyId }] of invited.entries()) {
    const sentAt = new Date(now.getTime() - (1 + ((index * 7) % 40)) * day).toISOString();
    db.invitations.insert({
      __typename: "Invitation",
      id: `invitation-${id}`,
      companyId,
      userId: id,
      status: "ACTIVE",
      createdAt: sentAt,
      updatedAt: sentAt,
      sentAt,
      claimedAt: null,
    });
  }
};
