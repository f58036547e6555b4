import type { ArticleAddInput, ArticleEditInput } from "../../core/graphql/types.generated";
import { reaches } from "../access/reach";
import type { Context } from "../context";
import { pictureUrl } from "../files/resolvers";
import { highlightOf } from "../highlights/highlights";
import type { CompanyRecord } from "../people/records";
import { listOf, type ListArgs } from "../query/list";
import { pageOf } from "../query/page";
import type { Resolvers } from "../resolvers";
import { textOf } from "../richText/textOf";
import { withOrigin } from "../richText/withOrigin";
import {
  addArticle,
  addAttachments,
  archiveArticle,
  deleteArticle,
  editArticle,
  removeAttachments,
  unarchiveArticle,
} from "./changes";
import { mayReadArticle, mayReadCategory, readableArticles } from "./read";
import type { ArticleCategoryRecord, ArticleRecord } from "./records";

interface ArticleId {
  articleId: string;
}
type Attachments = ArticleId & { input: { attachmentIds: string[] } };

/** As many as a row of cards shows before it is moved far. */
const usualSize = 12;

/** Archived articles are listed only where they are asked for. */
const listArticles = (context: Context, articles: ArticleRecord[], args: ListArgs) => {
  const { db } = context;
  const isAsked = args.filter && "archivedAt" in args.filter && args.filter.archivedAt != null;
  return listOf(
    isAsked ? articles : articles.filter(({ archivedAt }) => archivedAt === null),
    { ...args, take: args.take ?? usualSize },
    {
      name: ({ title }) => title,
      category: ({ categoryId }) => {
        const category = db.articleCategories.get(categoryId);
        return category && { ...category, company: db.companies.get(category.companyId) };
      },
    },
  );
};

export const articleResolvers: Resolvers = {
  Query: {
    article: (_source, { articleId }: ArticleId, context) => {
      const article = context.db.articles.get(articleId);
      return article && mayReadArticle(context, article) ? article : null;
    },
    articlesPagination: (_source, args: ListArgs, context) =>
      listArticles(context, readableArticles(context), args),
    articleCategory: (_source, { articleCategoryId }: { articleCategoryId: string }, context) => {
      const category = context.db.articleCategories.get(articleCategoryId);
      return category && mayReadCategory(context, category) ? category : null;
    },
    articleCategoriesPagination: (_source, _args, context) =>
      pageOf(context.db.articleCategories.where((category) => mayReadCategory(context, category))),
  },

  Mutation: {
    articleAdd: (_source, { input }: { input: ArticleAddInput }, context) => ({
      article: addArticle(context, input),
    }),
    articleEdit: (
      _source,
      { articleId, input }: ArticleId & { input: ArticleEditInput },
      context,
    ) => ({ article: editArticle(context, articleId, input) }),
    articleAddAttachment: (_source, { articleId, input }: Attachments, context) => ({
      article: addAttachments(context, articleId, input.attachmentIds),
    }),
    articleRemoveAttachment: (_source, { articleId, input }: Attachments, context) => ({
      article: removeAttachments(context, articleId, input.attachmentIds),
    }),
    articleArchive: (_source, { articleId }: ArticleId, context) => ({
      article: archiveArticle(context, articleId),
    }),
    articleUnarchive: (_source, { articleId }: ArticleId, context) => ({
      article: unarchiveArticle(context, articleId),
    }),
    articleDelete: (_source, { articleId }: ArticleId, context) => ({
      article: deleteArticle(context, articleId),
    }),
  },

  Article: {
    contentHTML: ({ contentHTML }: ArticleRecord, _args, context) =>
      withOrigin(contentHTML, context),
    contentText: ({ contentHTML }: ArticleRecord) => textOf(contentHTML),
    category: ({ categoryId }: ArticleRecord, _args, { db }) =>
      db.articleCategories.get(categoryId) ?? null,
    author: ({ authorId }: ArticleRecord, _args, { db }) => db.users.get(authorId) ?? null,
    cover: ({ coverId }: ArticleRecord, _args, { db }) => db.pictures.get(coverId) ?? null,
    coverURL: ({ coverId }: ArticleRecord, _args, context) => pictureUrl(context, coverId),
    attachmentsPagination: ({ attachmentIds }: ArticleRecord, _args, { db }) =>
      pageOf(attachmentIds.flatMap((id) => db.files.get(id) ?? [])),
    isHighlighted: ({ id }: ArticleRecord, _args, { db }) =>
      highlightOf(db, { targetId: id, targetType: "ARTICLE" }) !== undefined,
    cohort: ({ audienceId }: ArticleRecord, _args, { db }) => db.audiences.get(audienceId) ?? null,
  },

  ArticleCategory: {
    cover: ({ coverId }: ArticleCategoryRecord, _args, { db }) => db.pictures.get(coverId) ?? null,
    articlesPagination: ({ id }: ArticleCategoryRecord, args: ListArgs, context) =>
      listArticles(
        context,
        readableArticles(context).filter(({ categoryId }) => categoryId === id),
        args,
      ),
  },

  Company: {
    articleCategories: ({ id }: CompanyRecord, _args, context) =>
      reaches(context, id)
        ? context.db.articleCategories.where(({ companyId }) => companyId === id)
        : [],
  },
};
