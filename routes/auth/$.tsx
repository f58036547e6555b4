/*
 * Catches addresses under /auth that no closer route matches and sends them to login.
 */
import { createFileRoute, redirect } from "@tanstack/react-router";

export const Route = createFileRoute("/auth/$")({
  loader: () => {
    throw redirect({ to: "/auth/login", replace: true, resetScroll: true });
  },
});
