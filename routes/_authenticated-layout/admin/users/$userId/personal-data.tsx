/*
 * Shows the page loader while the personal data tab is still pending.
 */
import { createFileRoute } from "@tanstack/react-router";
import { PageLoader } from "../../../../../ui/feedback/PageLoader";

export const Route = createFileRoute("/_authenticated-layout/admin/users/$userId/personal-data")({
  pendingComponent: PageLoader,
});
