/*
 * Sends the bare suspended address to the orders, replacing the entry.
 */
import { createFileRoute, redirect } from "@tanstack/react-router";

export const Route = createFileRoute("/_suspended-layout/suspended/")({
  loader: () => {
    throw redirect({ to: "/suspended/orders", replace: true });
  },
});
