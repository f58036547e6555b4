/*
 * Sends the bare explore address to the catalogue, since only single campaigns show here.
 */
import { createFileRoute, redirect } from "@tanstack/react-router";

export const Route = createFileRoute("/_authenticated-layout/explore/")({
  beforeLoad: () => {
    throw redirect({ to: "/catalog" });
  },
});
