/*
 * Turns visitors away to /admin when the company's subventions feature is off.
 */
import { createFileRoute, redirect } from "@tanstack/react-router";

export const Route = createFileRoute("/_authenticated-layout/admin/subventions")({
  loader: ({ context: { company } }) => {
    if (!company.features.subventions) throw redirect({ to: "/admin", replace: true });
  },
});
