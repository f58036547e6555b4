/*
 * Mounts the newsletter creation page beside the dashboard routes, outside their shared layout.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { NewsletterCreatePage } from "../../../../../features/communication/newsletter-dashboard/NewsletterCreatePage";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/relation/mail/create")({
  component: NewsletterCreatePage,
});
