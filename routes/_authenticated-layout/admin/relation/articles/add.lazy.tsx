/*
 * Mounts the article creation view at the add path, with no props from the route.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { ArticleCreateView } from "../../../../../features/communication/article-form/ArticleCreateView";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/relation/articles/add")({
  component: ArticleCreateView,
});
