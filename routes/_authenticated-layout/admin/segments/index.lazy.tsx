/*
 * Mounts the segment list at the index of the admin segments path.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { UserSegmentListView } from "../../../../features/targeting/segment-list/UserSegmentListView";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/segments/")({
  component: UserSegmentListView,
});
