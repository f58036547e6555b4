/*
 * Bundles the resolvers and first data of notifications for the server.
 */
import type { Domain } from "../domain";
import { notificationResolvers } from "./resolvers";
import { seedNotifications } from "./seed";

export const notifications: Domain = {
  resolvers: [notificationResolvers],
  withoutOwner: ["targetId"],
  seed: seedNotifications,
};
