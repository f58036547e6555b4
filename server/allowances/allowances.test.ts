/*
 * Checks allowances from two sides: some tests send GraphQL queries through the app, others call
 * the domain functions directly on a backend. The app opened at the top serves the first test and
 * the one on budgets, which only read from it. The tests that need records or a clock of their own
 * build a new Backend, so what they change stays out of the others' way.
 */
import { expect, test } from "vitest";
import { createApp } from "../app";
import { Backend } from "../backend";
import { textFilter } from "../catalog/search/filters";
import { campaignIndex } from "../catalog/search/records";
import { shownCampaigns } from "../catalog/visibility";
import { visit } from "../testing";
import { operation } from "../testingOperations";
import { budgetConsumedOf, discountsOf, grantsOf } from "./grants";
import { discountsOnOffer } from "./offers";
import { covers, facetAttributesOf } from "./scope";
import { stateOf } from "./state";
import { toDomain } from "./toDomain";

const app = createApp({ instant: true });
/**
 * Opened once while the module loads, and shared by two tests; a test that changes data needs an
 * app of its own.
 */
const { ask } = await visit(app, "employee");

test.each<[string, object?]>([
  ["CatalogFilters"],
  ["RemainingSubventionsButton"],
  ["UserAdvantageDetail"],
  ["UserSubventionCardCarousel", { sorter: [{ field: "amountRemaining", direction: "DESC" }] }],
  ["UserSubventionRemainingReimbursementRequests", { filter: { state: { in: ["PUBLISHED"] } } }],
])("%s answers every field that its screen selects", async (name, variables) => {
  const { data, errors } = await ask(operation(name), variables);
  // GraphQL can return partial data next to errors, so looking at the data alone would miss a
  // field that failed.
  expect(errors).toBeUndefined();
  expect(data).toBeTruthy();
});

test("the search index finds the campaigns on which an allowance can be spent, and no others", () => {
  const { db, clock } = new Backend();
  const employee = db.users.find(({ email }) => email === "employee@demo.example") ?? null;
  const onlooker = { db, company: { id: employee?.companyId ?? "" }, now: clock.now };
  // The index is built once, then filtered anew for each allowance that the employee holds.
  const hits = campaignIndex(onlooker, "fr", () => null);
  for (const { allowance } of grantsOf(db, employee)) {
    // The expected answer comes from the rule for offers: a campaign counts as soon as one of its
    // offers is covered. The search filter has to reach the same set from the allowance's facet
    // attributes.
    const spendable = shownCampaigns(onlooker).filter(({ offers }) =>
      offers.some((offer) => covers(db, allowance, offer)),
    );
    const filter = textFilter(facetAttributesOf(allowance));
    const found = hits.filter((hit) => filter({ ...hit }));
    // Two empty sets would be equal, so without this line a filter that finds nothing could pass.
    expect(found.length).toBeGreaterThan(0);
    // Sets leave order and repeated hits of one campaign out of the comparison.
    expect(new Set(found.map(({ objectID }) => objectID))).toEqual(
      new Set(spendable.map(({ id }) => id)),
    );
  }
});

test("a fixed price is offered as long as the budget that all share pays for one article more", () => {
  const { db, clock } = new Backend();
  const viewer = db.users.find(({ email }) => email === "employee@demo.example") ?? null;
  // The cast hides that only these three fields are filled; anything else read from the context
  // would be undefined.
  const context = { db, viewer, now: clock.now } as Parameters<typeof discountsOnOffer>[0];
  const allowance = discountsOf(db, viewer, clock.now())
    .map((granted) => granted.allowance)
    .find(({ __typename }) => __typename === "SubventionFixedPrice");
  // Fails early with a clear message, and narrows the type so that the price and the budget below
  // can be read.
  if (allowance?.__typename !== "SubventionFixedPrice") throw new Error("no fixed price");
  const offer = shownCampaigns({ db, company: { id: viewer?.companyId ?? "" }, now: clock.now })
    .flatMap(({ offers }) => offers)
    .find((one) => discountsOnOffer(context, one).includes(allowance));
  if (!offer || !("product" in offer)) throw new Error("no offer");
  // With no discount of its own and one variant costing 400 more than the fixed price, each
  // article takes exactly 400 from the budget.
  offer.product.discount = null;
  offer.product.variants = offer.product.variants.slice(0, 1);
  Object.assign(offer.product.variants[0] ?? {}, { priceValue: allowance.priceValue + 400 });
  const isOfferedWith = (left: number) => {
    // Counted from what is already consumed, so that exactly `left` remains whatever the seeded
    // orders have used.
    allowance.maxBudget = budgetConsumedOf(db, allowance) + left;
    return discountsOnOffer(context, offer).includes(allowance);
  };
  // 400 pays for one article, 399 falls one short, 0 pays for none. The order matters: the last
  // call leaves nothing in the budget, which the check on the cards below relies on.
  expect([400, 399, 0].map(isOfferedWith)).toEqual([true, false, false]);

  // Its holders' cards say so, too.
  const granted = grantsOf(db, viewer).find((one) => one.allowance === allowance)!;
  const articlesLeft = () => toDomain(db, granted, clock.now()).quantityRemaining;
  expect(articlesLeft()).toBe(0);
  // Without a shared budget, the empty pot no longer holds the quantity down to 0.
  allowance.maxBudget = null;
  expect(articlesLeft()).toBeGreaterThan(0);
});

test("an allowance opens and ends by itself", () => {
  const { db } = new Backend();
  const inDays = (days: number) => new Date(Date.now() + days * 24 * 3600 * 1000);
  // Only the moment passed in differs between the calls; no record is written, so the state has to
  // follow from the dates.
  const open = (now: Date) =>
    db.subventions.where((row) => stateOf(row, now) === "PUBLISHED").map(({ name }) => name);
  expect(open(inDays(0))).toContain("Cadeau de fin d’année");
  expect(open(inDays(0))).not.toContain("Chèque lecture de printemps");
  expect(open(inDays(40))).not.toContain("Cadeau de fin d’année");
  expect(open(inDays(40))).toContain("Chèque lecture de printemps");
});

test("an employee sees neither the company's budgets nor another company's allowances", async () => {
  const { data } = await ask("{ viewer { activeSubventionsWithAvailableAmount { id } } }");
  const { viewer } = data as {
    viewer: { activeSubventionsWithAvailableAmount: { id: string }[] };
  };
  const id = viewer.activeSubventionsWithAvailableAmount[0]?.id;
  const budget = `{ subvention(subventionId: "${id}") { id budgetConsumedBigInt } }`;
  // Gives the code of the first error, or undefined if the query succeeds.
  const codeFor = async (account: string) =>
    (await (await visit(app, account)).ask(budget)).errors?.[0]?.extensions.code;
  // The employee holds this allowance, yet its consumed budget is for administrators. To another
  // company it looks as if it did not exist.
  expect(await codeFor("employee")).toBe("company/role-admin-required");
  expect(await codeFor("admin")).toBeUndefined();
  expect(await codeFor("other-company")).toBe("subvention/not-found");
});

test("only those who are given an allowance can read it, or the post that tells of it", async () => {
  const backend = new Backend();
  const { db } = backend;
  const post = db.publications.find(({ targetType }) => targetType === "SUBVENTION")!;
  const { audienceId, id } = db.subventions.get(post.targetId)!;
  // Both steps are needed: the audience now matches one account alone, and the grants handed out
  // earlier are removed so that nobody keeps access through them.
  db.audiences.update(audienceId!, { query: { search: "new@demo.example" } });
  for (const grant of db.subventionGrants.where(({ subventionId }) => subventionId === id))
    db.subventionGrants.remove(grant.id);
  const server = createApp(backend);
  const seenBy = async (account: string) =>
    (
      await (
        await visit(server, account)
      ).ask(`{ subvention(subventionId: "${id}") { __typename }
        publication(publicationId: "${post.id}") { id } }`)
    ).data;
  expect(await seenBy("employee")).toEqual({
    subvention: null,
    publication: null,
  });
  const seen = {
    subvention: { __typename: "SubventionFund" },
    publication: { id: post.id },
  };
  // The test inserts no grant for this account; the administrator, outside the audience, reads
  // both as well.
  expect(await seenBy("new")).toEqual(seen);
  expect(await seenBy("admin")).toEqual(seen);
});
