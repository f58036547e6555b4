/*
 * Puts the suspended settings at their address, a page apart from the normal settings.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { SuspendedSettingsPage } from "../../../features/account/settings/SuspendedSettingsPage";

export const Route = createLazyFileRoute("/_suspended-layout/suspended/settings")({
  component: SuspendedSettingsPage,
});
