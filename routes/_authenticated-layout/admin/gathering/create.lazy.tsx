/*
 * Mounts the gathering creation view at its admin path, handing it no props.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { AdminGatheringCreateView } from "../../../../features/events/event-creation-wizard/AdminGatheringCreateView";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/gathering/create")({
  component: AdminGatheringCreateView,
});
