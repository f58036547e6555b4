import { createFileRoute, redirect } from "@tanstack/react-router";

/** Administrators begin on the dashboard; screens whose feature is off lead here too. */
export const Route = createFileRoute("/_authenticated-layout/admin/")({
  beforeLoad: () => {
    throw redirect({ to: "/admin/dashboard", replace: true });
  },
});
