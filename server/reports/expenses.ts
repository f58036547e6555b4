/*
 * Sums what a company's people spent into categories, largest first, along with overall figures.
 * Purchases are found through the buyer's company, then filtered, grouped and priced.
 */
import type { CompanyExpenseCategoryArgsFilter } from "../../core/graphql/types.generated";
import type { Context } from "../context";
import type { CompanyRecord } from "../people/records";
import { matches } from "../query/filter";
import type { OrderItemRecord } from "../shopping/records";
import { byCategory } from "./categories";

/**
 * An item in one of these states is left out of amounts and counts alike; with any other status it
 * counts at its full price.
 */
const givenBack = new Set(["CANCELED", "DRAFT", "REFUNDED_FULL"]);

/** What a company's people have bought, whoever paid. */
export const purchasesOf = ({ db }: Context, { id }: CompanyRecord): OrderItemRecord[] =>
  db.orderItems.where(({ userId }) => db.users.get(userId)?.companyId === id);

/** In cents, after the offer's own discount. */
export const priceOf = ({ amount, discountAmount, quantity }: OrderItemRecord): number =>
  (amount - discountAmount) * quantity;

/** What a company's people have spent, by category, the most first. What was given back isn't spent. */
export const categoryExpenses = (
  company: CompanyRecord,
  { filter }: { filter?: CompanyExpenseCategoryArgsFilter | null },
  context: Context,
) => {
  const items = purchasesOf(context, company).filter(
    (item) =>
      !givenBack.has(item.status) &&
      matches(item, filter, { productType: ({ variant }) => variant.product.type }),
  );
  // An item of 5000 with 250 off, bought twice, adds (5000 - 250) * 2 = 9500, yet counts as one
  // transaction below.
  const sum = (rows: OrderItemRecord[]) => rows.reduce((total, row) => total + priceOf(row), 0);
  const edges = byCategory(items, ({ offer }) => offer)
    .map(([node, rows]) => ({ node, amount: sum(rows), transactionCount: rows.length }))
    .toSorted((a, b) => b.amount - a.amount)
    .map((edge, index) => ({ cursor: String(index), ...edge }));
  // Totals are taken from the edges, so an item without a category is missing from all of them.
  return {
    totalCount: edges.length,
    amount: edges.reduce((total, { amount }) => total + amount, 0),
    transactionCount: edges.reduce((total, edge) => total + edge.transactionCount, 0),
    edges,
  };
};
