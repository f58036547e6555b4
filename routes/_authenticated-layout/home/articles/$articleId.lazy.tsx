/*
 * Shows one article by the id in its path, with a skeleton while the route is pending.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { ArticleDetailsPage } from "../../../../features/communication/article-detail-page/ArticleDetailsPage";
import { ArticleDetailsSkeleton } from "../../../../features/communication/article-detail-page/ArticleDetailsSkeleton";

export const Route = createLazyFileRoute("/_authenticated-layout/home/articles/$articleId")({
  component: ArticleScreen,
  pendingComponent: ArticleDetailsSkeleton,
});

function ArticleScreen() {
  // No key is set, so moving between two articles updates the same page instance with a new
  // articleId.
  return <ArticleDetailsPage articleId={Route.useParams().articleId} />;
}
