/*
 * Shows a segment's settings form, with its own error screen.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { SegmentSettingsError } from "../../../../../features/targeting/segment-form/SegmentSettingsError";
import { UserSegmentIdSettingsView } from "../../../../../features/targeting/segment-form/UserSegmentIdSettingsView";

/**
 * An error thrown while this route loads or renders is caught here, so the surrounding segment
 * frame stays in place.
 */
export const Route = createLazyFileRoute(
  "/_authenticated-layout/admin/segments/$segmentId/settings",
)({ component: SettingsScreen, errorComponent: SegmentSettingsError });

function SettingsScreen() {
  return <UserSegmentIdSettingsView {...Route.useParams()} />;
}
