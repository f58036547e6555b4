/*
 * Puts the articles home at its index, beside the routes for one article and one category.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { ArticlesHomePage } from "../../../../features/communication/articles-home/ArticlesHomePage";

export const Route = createLazyFileRoute("/_authenticated-layout/home/articles/")({
  component: ArticlesHomePage,
});
