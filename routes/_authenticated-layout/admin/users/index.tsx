/*
 * Sends the bare users address on to the dashboard.
 */
import { createFileRoute, redirect } from "@tanstack/react-router";

export const Route = createFileRoute("/_authenticated-layout/admin/users/")({
  beforeLoad: () => {
    // Replacing the entry keeps the back button from landing here and bouncing forward again.
    throw redirect({ to: "/admin/users/dashboard", replace: true });
  },
});
