/*
 * Opens the article named in the path for editing.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { ArticleUpdateView } from "../../../../../../features/communication/article-form/ArticleUpdateView";

export const Route = createLazyFileRoute(
  "/_authenticated-layout/admin/relation/articles/edit/$articleId",
)({
  component: ArticleUpdateScreen,
});

function ArticleUpdateScreen() {
  const { articleId } = Route.useParams();
  // Keyed by article, so a change of id starts a fresh form state.
  return <ArticleUpdateView key={articleId} articleId={articleId} />;
}
