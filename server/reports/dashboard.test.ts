/*
 * Checks the dashboard's figures through the app's own queries, run as an administrator against
 * one backend. The tests share that backend and the first two change it, so they compare with
 * figures read beforehand instead of fixed numbers. Each read signs in again and fails on any
 * GraphQL error before its answer is used.
 */
import { expect, test } from "vitest";
import type { DashboardSubventionUseRateQuery } from "../../admin/company/dashboard-allowance-charts/DashboardAllowanceCharts.generated";
import type { DashboardGeneralTabQuery } from "../../admin/company/dashboard-general-tab/DashboardGeneralTab.generated";
import type {
  DashboardClicksQuery,
  DashboardExpensesQuery,
  DashboardTopBrandsQuery,
} from "../../admin/company/dashboard-transaction-charts/DashboardTransactionCharts.generated";
import { createApp } from "../app";
import { Backend } from "../backend";
import { parisDay } from "../parisDay";
import { visit } from "../testing";
import { operation } from "../testingOperations";

const backend = new Backend({ instant: true });
const app = createApp(backend);
const companyId = "company-lumen";

const read = async <Answer>(name: string, variables: object = {}): Promise<Answer> => {
  const { ask } = await visit(app, "admin");
  const { data, errors } = await ask(operation(name), { companyId, ...variables });
  expect(errors).toBeUndefined();
  return data as Answer;
};
const expensesOf = async (filter: object = {}) =>
  (await read<DashboardExpensesQuery>("DashboardExpenses", { filter })).company!
    .categoryExpensesPagination;

test("expenses are those of the orders, by product and by whole days", async () => {
  const all = await expensesOf();
  expect(all.edges.reduce((total, { amount }) => total + amount, 0)).toBe(all.amount);
  const cards = await expensesOf({ productType: { in: ["GIFT_CARD"] } });
  const tickets = await expensesOf({ productType: { in: ["TICKET"] } });
  // Holds only while every item counted is either a gift card or a ticket.
  expect(cards.amount + tickets.amount).toBe(all.amount);

  const item = backend.db.orderItems.find(({ status }) => status === "DELIVERED_FULL")!;
  const midnight = `${parisDay(item.createdAt)}T00:00:00.000Z`;
  // Both bounds are the same instant, yet the count must be above zero: a bound stands for its
  // whole day. Compared as instants, only an item made at that very midnight would pass.
  const sameDay = { createdAt: { gte: midnight, lte: midnight } };
  const { transactionCount } = await expensesOf(sameDay);
  expect(transactionCount).toBeGreaterThan(0);
  // Changes the stored record and is not undone; one refunded item has to lower the count by
  // exactly one.
  item.status = "REFUNDED_FULL";
  expect((await expensesOf(sameDay)).transactionCount).toBe(transactionCount - 1);
});

test("looking at a perk counts once, asking for its code too", async () => {
  const views = async () =>
    (await read<DashboardGeneralTabQuery>("DashboardGeneralTab")).viewer!.company!
      .totalCampaignsVisits;
  const clicks = async () =>
    (await read<DashboardClicksQuery>("DashboardClicks")).company!.categoryOfferCliksPagination
      .clickCount;
  const [viewsBefore, clicksBefore] = [await views(), await clicks()];
  const { ask } = await visit(app, "employee");
  // The claim below needs an offer with stock, where neither the offer nor its campaign is tied to
  // one catalogue.
  const offer = backend.db.offers.find(
    (one) =>
      one.__typename === "OfferCouponClaimable" &&
      Boolean(one.inventoryQuantity) &&
      !one.onlyInCatalogId &&
      !one.campaign.onlyInCatalogId,
  )!;
  // Opened twice by the same person, to show that the second time adds no view.
  for (const name of ["CampaignDetails", "CampaignDetails"])
    await ask(operation(name), { campaignId: offer.campaign.id });
  const claim = await ask(operation("CouponClaimableClaim"), { offerId: offer.id });
  expect(claim.errors).toBeUndefined();
  expect(await views()).toBe(viewsBefore + 1);
  expect(await clicks()).toBe(clicksBefore + 1);
  const brands = (await read<DashboardTopBrandsQuery>("DashboardTopBrands", { take: 3 })).company!
    .brandViewsPagination;
  // Asking for three brands shortens the edges but not the count, which still covers all views.
  expect(brands.viewCount).toBe(viewsBefore + 1);
  expect(brands.edges).toHaveLength(3);
});

test("budgets of the platform's kinds are a part of the whole", async () => {
  const budgets = (await read<DashboardSubventionUseRateQuery>("DashboardSubventionUseRate"))
    .company!.subventionPagination;
  const kinds = budgets.budgetBySubventionSchema!;
  const sum = kinds.subventionSchemas.reduce((total, { budgetBigInt }) => total + budgetBigInt, 0);
  expect(kinds.budgetTotalBigInt).toBe(sum);
  expect(kinds.budgetTotalBigInt).toBeGreaterThan(0);
  // Strictly less: some budget has to lie outside these kinds.
  expect(kinds.budgetTotalBigInt).toBeLessThan(budgets.budgetTotalBigInt!);
});
