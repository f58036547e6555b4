/*
 * Puts the settings page at its address, with no props from the route.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { SettingsPage } from "../../features/account/settings/SettingsPage";

export const Route = createLazyFileRoute("/_authenticated-layout/settings")({
  component: SettingsPage,
});
