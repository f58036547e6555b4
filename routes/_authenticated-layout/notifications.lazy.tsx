/*
 * Puts the notification centre on a page of its own, with no props from the route.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { NotificationCenterPage } from "../../shell/notifications/NotificationCenterPage";

export const Route = createLazyFileRoute("/_authenticated-layout/notifications")({
  component: NotificationCenterPage,
});
