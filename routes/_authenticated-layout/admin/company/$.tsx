/*
 * Sends addresses that no other company route matches back to the settings' index page.
 */
import { createFileRoute, redirect } from "@tanstack/react-router";

export const Route = createFileRoute("/_authenticated-layout/admin/company/$")({
  loader: () => {
    // Replaces the history entry, so that going back does not land on the redirect again.
    throw redirect({ to: "/admin/company", replace: true });
  },
});
