/*
 * Lists draft newsletters at the mail index, using the same table as the sent route.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { NewsletterTable } from "../../../../../../features/communication/newsletter-dashboard/NewsletterTable";
import { NewsletterTableEmptyState } from "../../../../../../features/communication/newsletter-dashboard/NewsletterTableEmptyState";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/relation/mail/_dashboard/")({
  component: NewsletterDraftsRoute,
});

function NewsletterDraftsRoute() {
  // The status filter, the showDraft flag and the empty state's mode must agree. Drafts show
  // creation and update dates, where the sent list shows sentAt.
  return (
    <NewsletterTable
      filter={{ status: { is: "DRAFT" } }}
      visibleColumns={["object", "createdAt", "updatedAt", "recipients", "action"]}
      showDraft
      emptyState={<NewsletterTableEmptyState mode="draft" />}
    />
  );
}
