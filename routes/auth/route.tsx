/*
 * Wraps the sign-in routes in a full-height column and sends whoever is already signed in to the
 * home page.
 */
import { createFileRoute, Outlet, redirect } from "@tanstack/react-router";

export const Route = createFileRoute("/auth")({
  beforeLoad: ({ context }) => {
    if (context.viewer) throw redirect({ to: "/home" });
  },
  component: () => (
    <div className="flex min-h-dvh flex-col">
      <Outlet />
    </div>
  ),
});
