import type { Domain } from "../domain";
import { articleResolvers } from "./resolvers";
import { seedArticles } from "./seed/seed";

/** Articles and their categories. */
export const articles: Domain = {
  resolvers: [articleResolvers],
  // Companies below read the articles of those above, so each resolver looks for itself.
  withoutOwner: ["articleId", "articleCategoryId"],
  rules: { Article: { default: "member", fields: { cohort: "admin" } } },
  seed: seedArticles,
};
