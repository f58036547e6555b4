/*
 * Joins the loader's company and the search's drafts flag into the feed page's props.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { AdminFeedPage } from "../../../../features/communication/publication-list/AdminFeedPage";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/feed/")({
  component: AdminFeedScreen,
});

function AdminFeedScreen() {
  // An address without drafts, or with an invalid one, gives false.
  const { drafts = false } = Route.useSearch();
  return <AdminFeedPage company={Route.useLoaderData().company} showDraft={drafts} />;
}
