/*
 * Sends the bare gathering path to its dashboard, replacing the history entry so Back does not
 * land here again.
 */
import { createFileRoute, redirect } from "@tanstack/react-router";

export const Route = createFileRoute("/_authenticated-layout/admin/gathering/")({
  beforeLoad: () => {
    throw redirect({ to: "/admin/gathering/dashboard", replace: true });
  },
});
