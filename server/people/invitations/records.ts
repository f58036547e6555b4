import type { Entity } from "../../collection";

export interface InvitationRecord extends Entity {
  __typename: "Invitation";
  companyId: string | null;
  /** Who is invited. */
  userId: string;
  status: "ACTIVE" | "CLAIMED" | "REVOKED";
  createdAt: string;
  updatedAt: string;
  /** Null until its mail has gone out. */
  sentAt: string | null;
  claimedAt: string | null;
}
