import { randomUUID } from "node:crypto";
import type { ArticleAddInput, ArticleEditInput } from "../../core/graphql/types.generated";
import { reaches } from "../access/reach";
import type { Context } from "../context";
import { ApiError, validationError } from "../errors";
import { checkOwnFiles, checkOwnPicture } from "../files/checkOwnFiles";
import { forgetTraces } from "../forgetTraces";
import { highlightOf } from "../highlights/highlights";
import { announce } from "../notifications/announce";
import { retellArticle } from "../publications/retellArticle";
import { changeAudience, keepAudience } from "../targeting/keepAudience";
import type { ArticleRecord } from "./records";

const articleNotFound = () => new ApiError("article/not-found", "No such article");

/** The article that an administrator is about to change. */
const ownArticle = (context: Context, id: string): ArticleRecord => {
  const article = context.db.articles.get(id);
  if (!article || !context.isAdmin || !reaches(context, article.companyId)) throw articleNotFound();
  return article;
};

const checkContent = (context: Context, { title, contentHTML, coverId }: ArticleAddInput) => {
  if (!title.trim()) throw validationError({ title: "isNotEmpty" });
  if (!contentHTML.trim()) throw validationError({ contentHTML: "isNotEmpty" });
  checkOwnPicture(context, coverId);
};

/** Every article has a category: the company's first when none is named. */
const categoryIn = ({ db }: Context, companyId: string, id: string | null | undefined): string => {
  const own = db.articleCategories.where((category) => category.companyId === companyId);
  const category = id ? own.find((one) => one.id === id) : own[0];
  if (category) return category.id;
  if (id) throw new ApiError("article-category/not-found");
  return db.articleCategories.insert({
    __typename: "ArticleCategory",
    id: randomUUID(),
    companyId,
    name: "Actualités",
    coverId: null,
  }).id;
};

export const addArticle = (context: Context, input: ArticleAddInput): ArticleRecord => {
  const { db, company, viewer } = context;
  if (!company || !viewer) throw new ApiError("company/not-found");
  checkContent(context, input);
  checkOwnFiles(context, input.attachmentIds ?? []);
  const createdAt = context.now().toISOString();
  const article = db.articles.insert({
    __typename: "Article",
    id: randomUUID(),
    companyId: company.id,
    authorId: viewer.id,
    categoryId: categoryIn(context, company.id, input.categoryId),
    title: input.title.trim(),
    contentHTML: input.contentHTML,
    coverId: input.coverId ?? null,
    attachmentIds: [...new Set(input.attachmentIds)],
    audienceId: keepAudience(db, company.id, input),
    createdAt,
    updatedAt: createdAt,
    archivedAt: null,
  });
  announce(context, "ARTICLE_PUBLISHED", article);
  return article;
};

const change = (context: Context, id: string, changes: Partial<ArticleRecord>): ArticleRecord =>
  context.db.articles.update(id, { ...changes, updatedAt: context.now().toISOString() });

export const editArticle = (
  context: Context,
  id: string,
  input: ArticleEditInput,
): ArticleRecord => {
  const article = ownArticle(context, id);
  checkContent(context, input);
  changeAudience(context.db, article.audienceId, input);
  const changed = change(context, id, {
    title: input.title.trim(),
    contentHTML: input.contentHTML,
    coverId: input.coverId,
    categoryId: categoryIn(context, article.companyId, input.categoryId),
  });
  retellArticle(context.db, changed, input);
  if (!changed.archivedAt) announce(context, "ARTICLE_PUBLISHED", changed);
  return changed;
};

export const addAttachments = (context: Context, id: string, ids: string[]): ArticleRecord => {
  const { attachmentIds } = ownArticle(context, id);
  checkOwnFiles(context, ids);
  return change(context, id, { attachmentIds: [...new Set([...attachmentIds, ...ids])] });
};

export const removeAttachments = (context: Context, id: string, ids: string[]): ArticleRecord => {
  const { attachmentIds } = ownArticle(context, id);
  return change(context, id, { attachmentIds: attachmentIds.filter((one) => !ids.includes(one)) });
};

const unpin = ({ db }: Context, targetId: string) => {
  const highlight = highlightOf(db, { targetId, targetType: "ARTICLE" });
  if (highlight) db.highlights.remove(highlight.id);
};

export const archiveArticle = (context: Context, id: string): ArticleRecord => {
  const { archivedAt } = ownArticle(context, id);
  unpin(context, id);
  return context.db.articles.update(id, { archivedAt: archivedAt ?? context.now().toISOString() });
};

export const unarchiveArticle = (context: Context, id: string): ArticleRecord => {
  ownArticle(context, id);
  const article = context.db.articles.update(id, { archivedAt: null });
  announce(context, "ARTICLE_PUBLISHED", article);
  return article;
};

export const deleteArticle = (context: Context, id: string): ArticleRecord => {
  const article = ownArticle(context, id);
  context.db.articles.remove(id);
  forgetTraces(context.db, [id]);
  return article;
};
