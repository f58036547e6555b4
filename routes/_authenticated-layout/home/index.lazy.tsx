/*
 * Draws home in its three states: the view itself, a skeleton while pending, and a user-not-found
 * screen when the guard or loader reports not found.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { HomeSkeleton } from "../../../features/home/home-page/HomeSkeleton";
import { HomeView } from "../../../features/home/home-page/HomeView";
import { UserNotFound } from "../../../ui/feedback/UserNotFound";

export const Route = createLazyFileRoute("/_authenticated-layout/home/")({
  component: HomeView,
  pendingComponent: HomeSkeleton,
  notFoundComponent: UserNotFound,
});
