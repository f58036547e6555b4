import type { Database } from "../database";
import { listOf, type ListArgs } from "../query/list";
import type { Resolver, Resolvers } from "../resolvers";
import type { UserRecord } from "../people/records";
import type { PushTokenUpsertInput } from "../../core/graphql/types.generated";
import type { NotificationRecord } from "./records";

const notificationsOf = (db: Database, userId: string | undefined) =>
  db.notifications
    .where((notification) => notification.userId === userId)
    .toSorted((a, b) => b.createdAt.localeCompare(a.createdAt));

const unreadOf = (db: Database, userId: string | undefined) =>
  notificationsOf(db, userId).filter(({ readAt }) => readAt === null);

const notificationFields: Record<string, Resolver> = {
  author: ({ authorId }: NotificationRecord, _args, { db }) =>
    db.companies.get(authorId) ?? db.users.get(authorId) ?? null,
  target: ({ targetId }: NotificationRecord, _args, { db }) =>
    Object.values(db)
      .map((table) => table.get(targetId))
      .find(Boolean) ?? null,
};

export const notificationResolvers: Resolvers = {
  Mutation: {
    notificationsRead: (_source, _args, { db, viewer, now }) => {
      const unread = unreadOf(db, viewer?.id);
      for (const { id } of unread) db.notifications.update(id, { readAt: now().toISOString() });
      return unread.length;
    },
    pushTokenUpsert: (_source, { input }: { input: PushTokenUpsertInput }, { db, viewer }) => {
      if (!viewer) return null;
      const id = input.deviceId;
      db.pushTokens.remove(id);
      return {
        pushToken: db.pushTokens.insert({
          ...input,
          id,
          __typename: "PushToken",
          userId: viewer.id,
        }),
      };
    },
  },

  User: {
    unreadNotificationsCount: ({ id }: UserRecord, _args, { db }) => unreadOf(db, id).length,
    notificationsPagination: ({ id }: UserRecord, args: ListArgs, { db }) =>
      listOf(notificationsOf(db, id), args),
  },

  InAppNotificationBase: notificationFields,
  InAppNotificationCompanyUsersImport: notificationFields,
};
