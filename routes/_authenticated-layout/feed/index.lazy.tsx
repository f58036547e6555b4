/*
 * Puts the feed page at its address, with no props from the route.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { FeedPage } from "../../../features/communication/publication-list/FeedPage";

export const Route = createLazyFileRoute("/_authenticated-layout/feed/")({
  component: FeedPage,
});
