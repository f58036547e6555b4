/*
 * Answers reads of orders, their items and delivered articles, and lets a person comment on an
 * item or archive an article. Rows are picked by their parent's id or by the viewer, then handed
 * to listOf or pageOf. The counts and the closest expiry are worked out from the articles on every
 * read, so no total has to be kept in step when an article changes. The argument names orderId,
 * orderItemId and productArticleId are also the owner keys in domain.ts, so rename them together.
 */
import type { Context } from "../context";
import { validationError } from "../errors";
import { matches } from "../query/filter";
import { listOf, type ListArgs } from "../query/list";
import { pageOf, type PageArgs } from "../query/page";
import type { Resolvers } from "../resolvers";
import type { UserRecord } from "../people/records";
import type {
  CreditNoteRecord,
  InvoiceRecord,
  OrderItemRecord,
  OrderRecord,
  ProductArticleRecord,
} from "./records";

const longestComment = 200;

const articlesOf = ({ db }: Context, { id }: { id: string }): ProductArticleRecord[] =>
  db.productArticles.where(({ orderItemId }) => orderItemId === id);

/**
 * Gives null both when the record has no file and when its file isn't found.
 */
const file = ({ fileId }: { fileId: string | null }, _args: unknown, { db }: Context) =>
  db.files.get(fileId) ?? null;

/** The filter on articles asks for items with at least one of them. */
interface ItemListArgs extends ListArgs {
  filter?: { articles?: object | null } | null;
}

/**
 * Values that listOf can't read straight from an item. The shape of productOrders follows the
 * filter, so { productOrders: { product: { type: … } } } reaches the type of the variant's
 * product.
 */
const itemFields = {
  search: ({ offer, comment }: OrderItemRecord) => [
    offer.name.fr,
    offer.name.en,
    offer.brand.name,
    comment,
  ],
  productOrders: ({ variant }: OrderItemRecord) => ({ product: { type: variant.product.type } }),
};

export const orderResolvers: Resolvers = {
  Query: {
    order: (_source, { orderId }: { orderId: string }, { db }) => db.orders.get(orderId),
    orderItem: (_source, { orderItemId }: { orderItemId: string }, { db }) =>
      db.orderItems.get(orderItemId),
    productArticle: (_source, { productArticleId }: { productArticleId: string }, { db }) =>
      db.productArticles.get(productArticleId),
    orderItemPagination: (_source, { filter, ...args }: ItemListArgs, context) => {
      // An item has no field called articles, so that part is taken out and judged here; listOf
      // gets the rest.
      const { articles, ...rest } = filter ?? {};
      // Without a viewer the id is undefined and no item matches. An item that has no articles yet
      // drops out as soon as an articles filter is given.
      const own = context.db.orderItems.where(
        (item) =>
          item.userId === context.viewer?.id &&
          (!articles || articlesOf(context, item).some((article) => matches(article, articles))),
      );
      return listOf(own.toReversed(), { ...args, filter: rest }, itemFields);
    },
  },

  User: {
    // Orders are turned round from the order in which the collection returns them; the items
    // within an order are not.
    orderPagination: ({ id }: UserRecord, args: ListArgs, { db }) =>
      listOf(db.orders.where(({ userId }) => userId === id).toReversed(), args),
  },

  Order: {
    orderItemPagination: ({ id }: OrderRecord, args: ListArgs, { db }) =>
      listOf(
        db.orderItems.where(({ orderId }) => orderId === id),
        args,
      ),
  },

  OrderItem: {
    productArticlePagination: (item: OrderItemRecord, args: PageArgs, context) =>
      pageOf(articlesOf(context, item), args),
    // Articles without an expiry fall out through the empty array. ISO dates sort as text in order
    // of time, so of 2025-03-01 and 2025-01-15 the second is answered; null means that nothing
    // expires. Dates already past are not skipped.
    closestProductArticleExpiration: (item: OrderItemRecord, _args, context) =>
      articlesOf(context, item)
        .flatMap(({ expiresAt }) => expiresAt ?? [])
        .toSorted()[0] ?? null,
    countProductArticlesArchived: (item: OrderItemRecord, _args, context) =>
      articlesOf(context, item).filter(({ archivedAt }) => archivedAt !== null).length,
    // Compares ISO texts with one moment taken for all articles. An article that is archived as
    // well counts here too, so the two counts can overlap.
    countProductArticlesExpired: (item: OrderItemRecord, _args, context) => {
      const now = context.now().toISOString();
      return articlesOf(context, item).filter(
        ({ expiresAt }) => expiresAt !== null && expiresAt < now,
      ).length;
    },
  },

  ProductArticle: {
    file,
    // No page gives no url. Origin and page are joined as they stand, with no slash put between
    // them.
    url: ({ id, page }: ProductArticleRecord, _args, { origin }) =>
      page && { id: `url-${id}`, href: origin + page },
    orderItem: ({ orderItemId }: ProductArticleRecord, _args, { db }) =>
      db.orderItems.get(orderItemId),
  },

  Invoice: { file: (invoice: InvoiceRecord, args, context) => file(invoice, args, context) },
  CreditNote: { file: (note: CreditNoteRecord, args, context) => file(note, args, context) },

  Mutation: {
    orderItemComment: (
      _source,
      { orderItemId, comment }: { orderItemId: string; comment: string },
      { db },
    ) => {
      // Trimmed before it is measured, so blanks at the ends don't count: 200 characters pass and
      // 201 are refused, before anything is written. A text of blanks alone is stored as an empty
      // string, not as null.
      const text = comment.trim();
      if (text.length > longestComment) throw validationError({ comment: "maxLength" });
      return { orderItem: db.orderItems.update(orderItemId, { comment: text }) };
    },
    productArticleToggleArchive: (
      _source,
      { productArticleId }: { productArticleId: string },
      { db, now },
    ) => {
      // The new state depends on the stored one, not on the request: a second call undoes the
      // first, and archiving again sets a new date.
      const isArchived = Boolean(db.productArticles.get(productArticleId)?.archivedAt);
      const archivedAt = isArchived ? null : now().toISOString();
      return { productArticle: db.productArticles.update(productArticleId, { archivedAt }) };
    },
  },
};
