/*
 * Draws the hub of a suspended account after the loader in the route's other half has run.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { SuspendedHubPage } from "../../../features/account/suspended-account-hub/SuspendedHubPage";

export const Route = createLazyFileRoute("/_suspended-layout/suspended/hub")({
  component: SuspendedHubPage,
});
