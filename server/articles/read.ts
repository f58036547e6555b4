import { isShown, reaches } from "../access/reach";
import type { Context } from "../context";
import { isInAudience } from "../targeting/audience";
import type { ArticleCategoryRecord, ArticleRecord } from "./records";

/** An article is there for its audience while it is published, and for those who run it. */
export const mayReadArticle = (context: Context, article: ArticleRecord): boolean => {
  const { db, viewer, adminMode } = context;
  if (!viewer) return false;
  if (adminMode && reaches(context, article.companyId)) return true;
  return (
    article.archivedAt === null &&
    isInAudience(context, viewer, article.companyId, db.audiences.get(article.audienceId))
  );
};

/** Categories of one's own company, of those above it and, for administrators, of those below. */
export const mayReadCategory = (context: Context, { companyId }: ArticleCategoryRecord): boolean =>
  isShown(context, companyId);

/** The newest first. */
export const readableArticles = (context: Context): ArticleRecord[] =>
  context.db.articles
    .where((article) => mayReadArticle(context, article))
    .toSorted((a, b) => b.createdAt.localeCompare(a.createdAt));
