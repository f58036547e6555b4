/*
 * Lists the articles of the category named in the path.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { ArticleCategoryPage } from "../../../../../features/communication/articles-home/ArticleCategoryPage";

export const Route = createLazyFileRoute(
  "/_authenticated-layout/home/articles/category/$articleCategoryId",
)({
  component: ArticleCategoryScreen,
});

function ArticleCategoryScreen() {
  const { articleCategoryId } = Route.useParams();
  // The key gives each category its own page state. Without it, the state of one category would
  // carry over to the next.
  return <ArticleCategoryPage key={articleCategoryId} articleCategoryId={articleCategoryId} />;
}
