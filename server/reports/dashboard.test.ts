// @vitest-environment node
import { expect, test } from "vitest";
import { createApp } from "../app";
import { Backend } from "../backend";
import { visit } from "../testing";
import { operation } from "../testingOperations";

const backend = new Backend({ instant: true });
const app = createApp(backend);
const companyId = "company-lumen";

type Company = Record<string, any>;
const read = async (name: string, variables: object = {}): Promise<Company> => {
  const { ask } = await visit(app, "admin");
  const { data, errors } = await ask(operation(name), { companyId, ...variables });
  expect(errors).toBeUndefined();
  return Object(data).company ?? Object(Object(data).viewer).company;
};

test("expenses are those of the orders, by product and by whole days", async () => {
  const all = (await read("DashboardExpenses")).categoryExpensesPagination;
  const sum = all.edges.reduce((total: number, { amount }: Company) => total + amount, 0);
  expect(all.amount).toBe(sum);
  const kinds = await Promise.all(
    ["GIFT_CARD", "TICKET"].map((type) =>
      read("DashboardExpenses", { filter: { productType: { in: [type] } } }),
    ),
  );
  const amounts = kinds.map((kind) => kind.categoryExpensesPagination.amount);
  expect(amounts[0] + amounts[1]).toBe(all.amount);

  const item = backend.db.orderItems.find(({ status }) => status === "DELIVERED_FULL")!;
  const midnight = `${item.createdAt.slice(0, 10)}T00:00:00.000Z`;
  const filter = { createdAt: { gte: midnight, lte: midnight } };
  const day = (await read("DashboardExpenses", { filter })).categoryExpensesPagination;
  expect(day.transactionCount).toBeGreaterThan(0);
  item.status = "REFUNDED_FULL";
  const after = (await read("DashboardExpenses", { filter })).categoryExpensesPagination;
  expect(after.transactionCount).toBe(day.transactionCount - 1);
});

test("looking at a perk counts once, asking for its code too", async () => {
  const views = async () => (await read("DashboardGeneralTab")).totalCampaignsVisits;
  const clicks = async () =>
    (await read("DashboardClicks")).categoryOfferCliksPagination.clickCount;
  const [viewsBefore, clicksBefore] = [await views(), await clicks()];
  const { ask } = await visit(app, "employee");
  const offer = backend.db.offers.find(
    (one) =>
      one.__typename === "OfferCouponClaimable" &&
      Boolean(one.inventoryQuantity) &&
      !one.onlyInCatalogId &&
      !one.campaign.onlyInCatalogId,
  )!;
  for (const name of ["CampaignDetails", "CampaignDetails"])
    await ask(operation(name), { campaignId: offer.campaign.id });
  const claim = await ask(operation("CouponClaimableClaim"), { offerId: offer.id });
  expect(claim.errors).toBeUndefined();
  expect(await views()).toBe(viewsBefore + 1);
  expect(await clicks()).toBe(clicksBefore + 1);
  const brands = (await read("DashboardTopBrands", { take: 3 })).brandViewsPagination;
  expect(brands.viewCount).toBe(viewsBefore + 1);
  expect(brands.edges).toHaveLength(3);
});

test("budgets of the platform's kinds are a part of the whole", async () => {
  const budgets = (await read("DashboardSubventionUseRate")).subventionPagination;
  const kinds = budgets.budgetBySubventionSchema;
  const sum = kinds.subventionSchemas.reduce(
    (total: number, { budgetBigInt }: Company) => total + budgetBigInt,
    0,
  );
  expect(kinds.budgetTotalBigInt).toBe(sum);
  expect(kinds.budgetTotalBigInt).toBeGreaterThan(0);
  expect(kinds.budgetTotalBigInt).toBeLessThan(budgets.budgetTotalBigInt);
});
