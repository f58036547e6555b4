/*
 * Puts the discover page at the index, beside the route for a single selection.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { DiscoverView } from "../../../features/catalog/discover-page/DiscoverView";

export const Route = createLazyFileRoute("/_authenticated-layout/discover/")({
  component: DiscoverView,
});
