/*
 * Wraps the super admin pages in a guarded layout. The leading underscore adds no part to the
 * address, and the guard runs before any child route loads.
 */
import { createFileRoute, lazyRouteComponent } from "@tanstack/react-router";
import { superAdminGuard } from "../../shell/super-admin/superAdminGuard";
import { WindowLoader } from "../../ui/feedback/WindowLoader";

export const Route = createFileRoute("/_super-admin-layout")({
  beforeLoad: superAdminGuard,
  pendingComponent: WindowLoader,
  component: lazyRouteComponent(
    () => import("../../shell/super-admin/SuperAdminLayout"),
    "SuperAdminLayout",
  ),
});
