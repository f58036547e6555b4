/*
 * Sends the bare gathering address to its dashboard, replacing the entry so that back doesn't
 * return here.
 */
import { createFileRoute, redirect } from "@tanstack/react-router";

export const Route = createFileRoute("/_authenticated-layout/gathering/")({
  beforeLoad: () => {
    throw redirect({ to: "/gathering/dashboard", replace: true });
  },
});
