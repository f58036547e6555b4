import { Collection } from "../collection";
import type { NotificationRecord, NotificationTargetRecord, PushTokenRecord } from "./records";

export const createNotificationsTables = () => ({
  notifications: new Collection<NotificationRecord>(),
  notificationTargets: new Collection<NotificationTargetRecord>(),
  pushTokens: new Collection<PushTokenRecord>(),
});
