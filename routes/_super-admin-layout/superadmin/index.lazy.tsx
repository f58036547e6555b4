/*
 * Shows the splash at the superadmin index, inside the guarded super admin layout.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { SuperAdminSplash } from "../../../shell/super-admin/SuperAdminSplash";

export const Route = createLazyFileRoute("/_super-admin-layout/superadmin/")({
  component: SuperAdminSplash,
});
