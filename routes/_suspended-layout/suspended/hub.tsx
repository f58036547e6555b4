/*
 * Runs suspendedHubRoute as the loader, before the hub page shows.
 */
import { createFileRoute } from "@tanstack/react-router";
import { suspendedHubRoute } from "../../../shell/suspended/suspendedHubRoute";

export const Route = createFileRoute("/_suspended-layout/suspended/hub")({
  loader: suspendedHubRoute,
});
