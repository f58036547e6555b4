/*
 * Runs homeLoader for the admin home and shows the page loader if that takes long enough to be
 * noticed.
 */
import { createFileRoute } from "@tanstack/react-router";
import { homeLoader } from "../../../features/home/home-page/homeLoader";
import { PageLoader } from "../../../ui/feedback/PageLoader";

export const Route = createFileRoute("/_authenticated-layout/admin/home")({
  loader: homeLoader,
  pendingComponent: PageLoader,
});
