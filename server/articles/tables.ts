/*
 * Makes new collections for articles and their categories on each call.
 */
import { Collection } from "../collection";
import type { ArticleCategoryRecord, ArticleRecord } from "./records";

export const createArticlesTables = () => ({
  articleCategories: new Collection<ArticleCategoryRecord>(),
  articles: new Collection<ArticleRecord>(),
});
