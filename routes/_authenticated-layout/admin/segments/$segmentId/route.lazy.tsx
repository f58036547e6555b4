/*
 * Shows the segment frame around its child routes.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { UserSegmentIdView } from "../../../../../features/targeting/segment-detail/UserSegmentIdView";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/segments/$segmentId")({
  component: SegmentScreen,
});

function SegmentScreen() {
  const { segmentId } = Route.useParams();
  // Switching segments changes the key and remounts the frame, which discards the previous
  // segment's local state.
  return <UserSegmentIdView key={segmentId} segmentId={segmentId} />;
}
