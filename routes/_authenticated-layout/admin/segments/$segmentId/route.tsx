/*
 * Answers a not-found error under a segment with a component that leaveTo builds for the segment's
 * path.
 */
import { createFileRoute } from "@tanstack/react-router";
import { leaveTo } from "../../../../../shell/not-found/leaveTo";

export const Route = createFileRoute("/_authenticated-layout/admin/segments/$segmentId")({
  notFoundComponent: leaveTo("/admin/segments/$segmentId"),
});
