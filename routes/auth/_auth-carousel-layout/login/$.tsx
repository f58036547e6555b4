/*
 * Catches addresses below login that no closer route matches and sends them back to login itself.
 */
import { createFileRoute, redirect } from "@tanstack/react-router";

export const Route = createFileRoute("/auth/_auth-carousel-layout/login/$")({
  loader: () => {
    throw redirect({ to: "/auth/login", replace: true, resetScroll: true });
  },
});
