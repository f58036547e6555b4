import { createFileRoute, redirect } from "@tanstack/react-router";

/** Links to a person lead to the first tab. */
export const Route = createFileRoute("/_authenticated-layout/admin/users/$userId/")({
  beforeLoad: ({ params }) => {
    throw redirect({ to: "/admin/users/$userId/personal-data", params, replace: true });
  },
});
