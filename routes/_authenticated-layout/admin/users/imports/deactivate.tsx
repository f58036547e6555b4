/*
 * Guards the deactivation page: importFunnelGuard runs before anything loads, and a not-found
 * result is handled by the component that leaveTo builds for /admin/users.
 */
import { createFileRoute } from "@tanstack/react-router";
import { importFunnelGuard } from "../../../../../admin/users/import-funnels/importFunnelGuard";
import { leaveTo } from "../../../../../shell/not-found/leaveTo";

export const Route = createFileRoute("/_authenticated-layout/admin/users/imports/deactivate")({
  beforeLoad: importFunnelGuard,
  notFoundComponent: leaveTo("/admin/users"),
});
