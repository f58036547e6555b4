/*
 * Lists sent newsletters in the dashboard layout, as the counterpart of the drafts index.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { NewsletterTable } from "../../../../../../features/communication/newsletter-dashboard/NewsletterTable";
import { NewsletterTableEmptyState } from "../../../../../../features/communication/newsletter-dashboard/NewsletterTableEmptyState";

export const Route = createLazyFileRoute(
  "/_authenticated-layout/admin/relation/mail/_dashboard/sent",
)({
  component: NewsletterSentRoute,
});

function NewsletterSentRoute() {
  // The "SENT" filter and the "sent" empty state belong together; showDraft is left out, and
  // sentAt takes the place of the two draft dates.
  return (
    <NewsletterTable
      filter={{ status: { is: "SENT" } }}
      visibleColumns={["object", "sentAt", "recipients", "action"]}

      emptyState={<NewsletterTableEmptyState mode="sent" />}
    />
  );
}
