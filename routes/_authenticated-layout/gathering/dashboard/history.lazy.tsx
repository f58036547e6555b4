/*
 * Fills the history tab of the gathering dashboard with the sessions list.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { UserSessionsTab } from "../../../../features/events/session-participations-list/UserSessionsTab";

export const Route = createLazyFileRoute("/_authenticated-layout/gathering/dashboard/history")({
  // The mode is fixed by the address, not by a search key.
  component: () => <UserSessionsTab mode="history" />,
});
