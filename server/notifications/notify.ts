import { randomUUID } from "node:crypto";
import type { NotificationType } from "../../core/graphql/types.generated";
import type { Context } from "../context";
import type { UserRecord } from "../people/records";

export interface News {
  type: NotificationType;
  /** The record that it is about, of any table. */
  targetId?: string;
  /** The company or person that it comes from. */
  authorId: string | null;
}

/** Tells one person. */
export const notify = (
  { db, now }: Pick<Context, "db" | "now">,
  userId: string,
  { type, targetId, authorId }: News,
): void => {
  db.notifications.insert({
    __typename: "InAppNotificationBase",
    id: randomUUID(),
    userId,
    type,
    createdAt: now().toISOString(),
    readAt: null,
    authorId,
    targetId: targetId ?? null,
  });
};

/** Tells somebody that they sign in with another address now. */
export const notifyNewEmail = (
  context: Pick<Context, "db" | "now">,
  { id, companyId }: Pick<UserRecord, "companyId" | "id">,
): void => notify(context, id, { type: "USER_EMAIL_CHANGED", targetId: id, authorId: companyId });
