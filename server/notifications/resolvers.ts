/*
 * Serves a person's notifications, their unread count and the marking as read, and keeps the push
 * tokens of devices. The list, the count and the marking share one filter, so they agree on which
 * notifications exist for the viewer. Targets are stored as bare ids and looked up at each query.
 */
import { isUnionType } from "graphql";
import { mayRead } from "../access/mayRead";
import type { Context } from "../context";
import type { Database } from "../database";
import { schema } from "../graphql/schema";
import { listOf, type ListArgs } from "../query/list";
import { billMonths } from "../reports/invoices/issue";
import type { Resolver, Resolvers } from "../resolvers";
import type { UserRecord } from "../people/records";
import type { PushTokenUpsertInput } from "../../core/graphql/types.generated";
import type { NotificationRecord } from "./records";

/**
 * An id doesn't say its table, so every table is asked and the first hit wins; ids must therefore
 * be unique across tables. Gives null when there is no id or the record is gone.
 */
const targetOf = (db: Database, { targetId }: NotificationRecord) =>
  Object.values(db)
    .map((table) => table.get(targetId))
    .find(Boolean) ?? null;

const targetUnion = schema.getType("InAppNotificationTarget");
/**
 * The type names that the schema's union allows as a target. If the type weren't a union the set
 * would be empty, and no target would be shown.
 */
const tellable = new Set(
  isUnionType(targetUnion) ? targetUnion.getTypes().map(({ name }) => name) : [],
);

/** What was archived or is for others by now is told of no more. */
const notificationsOf = (context: Context, userId: string | undefined) => {
  // Must come before the table is read, so that anything billing adds is already in this list.
  if (context.isAdmin && context.company) billMonths(context, context.company);
  return context.db.notifications
    .where((notification) => {
      // Checked first, as it spares the search through all tables for other people's
      // notifications.
      if (notification.userId !== userId) return false;
      // A notification without a target stays in the list, while one whose target the viewer may
      // not read is hidden.
      const target = targetOf(context.db, notification);
      return !target || mayRead(context, target);
    })
    .toSorted((a, b) => b.createdAt.localeCompare(a.createdAt));
};

const unreadOf = (context: Context, userId: string | undefined) =>
  notificationsOf(context, userId).filter(({ readAt }) => readAt === null);

const notificationFields: Record<string, Resolver> = {
  author: ({ authorId }: NotificationRecord, _args, { db }) =>
    db.companies.get(authorId) ?? db.users.get(authorId) ?? null,
  // Some are about records that a notification cannot hold, such as a transfer.
  target: (notification: NotificationRecord, _args, { db }) => {
    // GraphQL would answer with an error for a type outside the union, so such a target becomes
    // null and the notification itself stays.
    const target = targetOf(db, notification);
    return target && tellable.has(target.__typename) ? target : null;
  },
};

export const notificationResolvers: Resolvers = {
  Mutation: {
    // Returns how many were newly marked, so a second call right after gives 0. Hidden
    // notifications are not touched and stay unread.
    notificationsRead: (_source, _args, context) => {
      const { db, viewer, now } = context;
      const unread = unreadOf(context, viewer?.id);
      for (const { id } of unread) db.notifications.update(id, { readAt: now().toISOString() });
      return unread.length;
    },
    pushTokenUpsert: (_source, { input }: { input: PushTokenUpsertInput }, { db, viewer }) => {
      if (!viewer) return null;
      const id = input.deviceId;
      // A device has one token record. Removing the old one first lets the device pass to another
      // person, who then replaces its former owner.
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
    unreadNotificationsCount: ({ id }: UserRecord, _args, context) => unreadOf(context, id).length,
    notificationsPagination: ({ id }: UserRecord, args: ListArgs, context) =>
      listOf(notificationsOf(context, id), args),
  },

  InAppNotificationBase: notificationFields,
  InAppNotificationCompanyUsersImport: notificationFields,
};
