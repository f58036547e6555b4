import { createLazyFileRoute } from "@tanstack/react-router";
import { PageLoader } from "../../../../../ui/feedback/PageLoader";

/** The event's page leads on to one of its sessions. */
export const Route = createLazyFileRoute("/_authenticated-layout/admin/gathering/$gatheringId/")({
  component: PageLoader,
});
