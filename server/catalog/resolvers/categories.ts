/*
 * Answers queries for categories, as a flat list, as the top level of a catalogue or as the
 * children of one category. The lists pass through listCategories, which adds the computed
 * campaign count; other resolvers use it too, so the count means the same everywhere.
 */
import type { Context } from "../../context";
import type { Fields } from "../../query/fields";
import { listOf, type ListArgs } from "../../query/list";
import type { Resolvers } from "../../resolvers";
import type { CategoryRecord } from "../records";
import { shownCampaigns } from "../visibility";
import { localText } from "./text";

const categoryFields = (context: Context): Fields<CategoryRecord> => ({
  // Counts shown campaigns, not links: one that sits in two children of A adds 1 to A, and 1 to
  // each child. The shown campaigns are gathered anew for every category counted.
  campaignCount: (category) =>
    shownCampaigns(context).filter(({ categories }) =>
      categories.some((own) => own === category || own.parent === category),
    ).length,
});

export const listCategories = (categories: CategoryRecord[], args: ListArgs, context: Context) =>
  listOf(categories, args, categoryFields(context));

export const categoryResolvers: Resolvers = {
  Query: {
    category: (_source, { categoryId }: { categoryId: string }, { db }) =>
      db.categories.get(categoryId) ?? null,
    categoriesPagination: (_source, args: ListArgs, context) =>
      listCategories(context.db.categories.all(), args, context),
  },

  Catalog: {
    // Top level alone, whereas categoriesPagination gives every level in one list.
    categoryPagination: (_source, args: ListArgs, context) =>
      listCategories(
        context.db.categories.where(({ parent }) => !parent),
        args,
        context,
      ),
  },

  Category: {
    name: localText("name"),
    iconUrl: ({ iconPath }: CategoryRecord, _args, { origin }) => origin + iconPath,
    backgroundImageUrl: ({ backgroundPath }: CategoryRecord, _args, { origin }) =>
      origin + backgroundPath,
    // Compares the parent by identity, so the category must be the stored object and not a copy.
    childrenPagination: (category: CategoryRecord, args: ListArgs, context) =>
      listCategories(
        context.db.categories.where(({ parent }) => parent === category),
        args,
        context,
      ),
  },
};
