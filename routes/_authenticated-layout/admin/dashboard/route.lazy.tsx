/*
 * Frames the dashboard's tabs, and has its own DashboardTabNotFound for a not-found handled at
 * this route.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import {
  AdminDashboardView,
  DashboardTabNotFound,
} from "../../../../admin/users/admin-dashboard-frame/AdminDashboardView";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/dashboard")({
  component: AdminDashboardView,
  notFoundComponent: DashboardTabNotFound,
});
