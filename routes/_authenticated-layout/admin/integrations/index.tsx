/*
 * Sends the bare integrations path to the company's integrations screen, replacing the history
 * entry.
 */
import { createFileRoute, redirect } from "@tanstack/react-router";

export const Route = createFileRoute("/_authenticated-layout/admin/integrations/")({
  beforeLoad: () => {
    throw redirect({ to: "/admin/company/integrations", replace: true });
  },
});
