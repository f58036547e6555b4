/*
 * Mounts the admin list of articles at the index of the relation articles path.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { AdminArticlesListPage } from "../../../../../features/communication/admin-articles-list/AdminArticlesListPage";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/relation/articles/")({
  component: AdminArticlesListPage,
});
