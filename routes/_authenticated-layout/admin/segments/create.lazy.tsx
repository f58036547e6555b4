/*
 * Mounts the segment creation view, outside the frame used for existing segments.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { SegmentCreateView } from "../../../../features/targeting/segment-form/SegmentCreateView";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/segments/create")({
  component: SegmentCreateView,
});
