/*
 * Renders the home view under the admin path; a not-found error handled by this route shows
 * UserNotFound instead.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { HomeView } from "../../../features/home/home-page/HomeView";
import { UserNotFound } from "../../../ui/feedback/UserNotFound";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/home")({
  component: HomeView,
  notFoundComponent: UserNotFound,
});
