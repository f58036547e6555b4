import type { Entity } from "../collection";
import type { NotificationType, PushTokenUpsertInput } from "../../core/graphql/types.generated";

interface NotificationBase extends Entity {
  userId: string;
  type: NotificationType;
  createdAt: string;
  readAt: string | null;
  /** The company or person that it comes from. */
  authorId: string | null;
  /** What it is about, in whichever table that is. */
  targetId: string | null;
}

export type NotificationRecord = NotificationBase &
  (
    | { __typename: "InAppNotificationBase" }
    | { __typename: "InAppNotificationCompanyUsersImport"; data: { success: boolean } }
  );

/** Something that a notification is about, with what the notification tells of it. */
export interface NotificationTargetRecord extends Entity {
  [field: string]: unknown;
}

/** Where the push service reaches a phone, and whose it is now. Its id is the device's. */
export interface PushTokenRecord extends Entity, PushTokenUpsertInput {
  userId: string;
}
