import { createFileRoute, lazyRouteComponent } from "@tanstack/react-router";
import { superAdminGuard } from "../../shell/super-admin/superAdminGuard";

export const Route = createFileRoute("/_super-admin-layout")({
  beforeLoad: superAdminGuard,
  component: lazyRouteComponent(
    () => import("../../shell/super-admin/SuperAdminLayout"),
    "SuperAdminLayout",
  ),
});
