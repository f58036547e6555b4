/*
 * Puts the newsletter dashboard layout around the draft and sent lists; the _dashboard segment
 * adds nothing to the URL.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { NewsletterDashboardLayout } from "../../../../../../features/communication/newsletter-dashboard/NewsletterDashboardLayout";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/relation/mail/_dashboard")({
  component: NewsletterDashboardLayout,
});
