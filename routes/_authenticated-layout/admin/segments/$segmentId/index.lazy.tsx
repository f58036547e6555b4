/*
 * Shows the segment's records as its index tab, with segmentId spread in from the path params.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { UserSegmentIdRecordsView } from "../../../../../features/targeting/segment-detail/UserSegmentIdRecordsView";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/segments/$segmentId/")({
  component: MembersScreen,
});

function MembersScreen() {
  return <UserSegmentIdRecordsView {...Route.useParams()} />;
}
