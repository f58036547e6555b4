/*
 * Puts the catalogue through the operations that the screens send, against one seeded app. The
 * setup signs in an employee and fetches the ids that the table of operations needs. The tests
 * share that app and session, so what one changes the next may see; the favourite test therefore
 * compares with the count it finds, not with a fixed one. Only the company test signs in a second
 * visitor.
 */
import { expect, test } from "vitest";
import { createApp } from "../app";
import { operation } from "../testingOperations";
import { visit } from "../testing";

const app = createApp({ instant: true });
const { ask } = await visit(app, "employee");

/**
 * Throws on any GraphQL error, even when part of the data came back, so a test cannot pass on a
 * half-filled answer. The never lets each caller state its own result type.
 */
const read = async (name: string, variables?: object) => {
  const { data, errors } = await ask(operation(name), variables);
  if (errors) throw new Error(`${name}: ${errors.map(({ message }) => message).join(", ")}`);
  return data as never;
};

interface Found {
  id: string;
  campaignId: string;
}

/**
 * Keeps the campaign beside each offer, because operations such as CouponLinkUrl ask for both ids.
 * The type goes into the query text bare, as GraphQL enums take no quotes.
 */
const offersOfType = async (type: string): Promise<Found[]> => {
  const { data } = await ask(
    `{ campaignPagination(take: 300) { nodes { id offersPagination(filter: { type: { is: ${type} } }) { nodes { id } } } } }`,
  );
  const { campaignPagination } = data as {
    campaignPagination: { nodes: { id: string; offersPagination: { nodes: { id: string }[] } }[] };
  };
  return campaignPagination.nodes.flatMap(({ id: campaignId, offersPagination }) =>
    offersPagination.nodes.map(({ id }) => ({ id, campaignId })),
  );
};

const page = { take: 6, skip: 0 };
/**
 * test.each reads its rows while the file loads, so these ids must be awaited here and not in a
 * hook.
 */
const [ticket] = await offersOfType("TICKET");
const campaignId = ticket?.campaignId;
const selections = await ask("{ campaignSelectionsPagination { edges { node { id } } } }");
const campaignSelectionId = (
  selections.data as { campaignSelectionsPagination: { edges: { node: { id: string } }[] } }
).campaignSelectionsPagination.edges[0]?.node.id;

test.each<[string, object?]>([
  ["CampaignDetails", { campaignId }],
  ["CampaignOffers", { campaignId, subventionIncluded: false }],
  ["CouponLinkUrl", { campaignId, offerId: ticket?.id }],
  ["OfferStoresSearch", { campaignId, offerId: ticket?.id, search: "paris", take: 50, skip: 0 }],
  ["SelectionDetailsPage", { campaignSelectionId }],
  ["SelectionCampaignsList", { campaignSelectionId, take: 12 }],
  ["CatalogFilters"],
  ["CatalogCampaignInformations", { campaignIds: [campaignId] }],
  ["CatalogCategories"],
  ["CatalogDiscoverCampaignCarousel", page],
  [
    "CatalogCampaignCarousel",
    { ...page, sorter: { field: "TOTAL_VIEW_COUNT", direction: "DESC" } },
  ],
  ["DiscoverCampaignsByCategoryCategoriesPagination", page],
  ["DiscoverCampaignSelections"],
  ["FavoritePage", { take: 20, skip: 0, sorter: { createdAt: "DESC" } }],
  ["GameRoute"],
  ["SuggestionsCombobox", { campaignIds: [campaignId] }],
  ["HomeViewBestDeals", { page: 1, limit: 6 }],
  ["HomeViewPopularCategories", { tags: ["news"], filter: { targetType: { in: ["CATEGORY"] } } }],
])("%s answers every field that its screen selects", async (name, variables) => {
  await expect(read(name, variables)).resolves.toBeTruthy();
});

test("every offer of every campaign can be shown", async () => {
  const { data } = await ask("{ campaignPagination(take: 300) { nodes { id } } }");
  const { campaignPagination } = data as { campaignPagination: { nodes: { id: string }[] } };
  // Without this an empty catalogue would pass, as the loop below would have nothing to check.
  expect(campaignPagination.nodes.length).toBeGreaterThan(200);
  for (const { id } of campaignPagination.nodes)
    await read("CampaignOffers", { campaignId: id, subventionIncluded: false });
});

test("a favourite stays until it is taken away", async () => {
  const favorites = async () => {
    const data: { favoritePagination: { totalCount: number } } = await read("FavoritePage", {
      take: 1,
      skip: 0,
      sorter: { createdAt: "DESC" },
    });
    return data.favoritePagination.totalCount;
  };
  const before = await favorites();
  const toggle = () =>
    read("FavoriteBadgeToggleCampaign", { campaignId }) as Promise<{
      favoriteCampaignToggle: object | null;
    }>;
  // The toggle answers an object when it added the favourite and null when it took it away. From
  // either start the second call must do the reverse: with 3 favourites the count goes 3, 4, 3 or
  // 3, 2, 3.
  const first = (await toggle()).favoriteCampaignToggle !== null;
  expect(await favorites()).toBe(before + (first ? 1 : -1));
  expect((await toggle()).favoriteCampaignToggle === null).toBe(first);
  expect(await favorites()).toBe(before);
});

test("a claimed code is current for its interval, and then the next can be claimed", async () => {
  const refusals = new Set<unknown>();
  const claimed: string[] = [];
  for (const { id } of await offersOfType("COUPON_CLAIMABLE")) {
    const { data, errors } = await ask(operation("CouponClaimableClaim"), { offerId: id });
    if (data?.couponClaimableClaim) claimed.push(id);
    else refusals.add(errors?.[0]?.extensions.code);
  }
  expect(claimed.length).toBeGreaterThan(10);
  // Also demands at least one refusal, since an empty set would not equal this list. A refusal
  // without a code would add undefined and fail too.
  expect([...refusals]).toEqual(["coupon-claimable/out-of-stock"]);
  // The same offers are claimed again at once. The reason for refusal may differ between offers,
  // so the codes are gathered and both have to turn up among them.
  const again = new Set<unknown>();
  for (const offerId of claimed) {
    const { errors } = await ask(operation("CouponClaimableClaim"), { offerId });
    again.add(errors?.[0]?.extensions.code);
  }
  expect(again).toContain("coupon-claimable/claimed-interval-too-short");
  expect(again).toContain("coupon-claimable/no-claim-left");
});

test("another company sees neither our own offers nor our exclusive selections", async () => {
  const query = `{ campaignPagination(take: 300) { nodes { id hasInternalOffer } } campaignSelectionsPagination(filter: { isExclusive: { is: true } }) { edges { cursor } } }`;
  const own = (await ask(query)).data as {
    campaignPagination: { nodes: { id: string; hasInternalOffer: boolean }[] };
  };
  // Proves first that our own company has such a campaign, or the null expected below would mean
  // nothing.
  const internal = own.campaignPagination.nodes.find(({ hasInternalOffer }) => hasInternalOffer);
  expect(internal).toBeDefined();
  const other = await visit(app, "other-company");
  // Slicing off the query's last brace makes room for one more field. It asks for the internal
  // campaign by id, since one that is missing from a list could still open directly.
  const { data } = await other.ask(
    `${query.slice(0, -1)} campaign(campaignId: "${internal?.id}") { id } }`,
  );
  expect(data).toMatchObject({ campaign: null, campaignSelectionsPagination: { edges: [] } });
});

test("a discount is told in percent only where it is the same for every price", async () => {
  const { data } = await ask(`{ campaignPagination(take: 300) { nodes { offersPagination { nodes {
    ... on OfferProduct { product {
      discount { ... on DiscountFlat { amountOff percentOffComputed } }
      productVariantPagination { nodes { ... on ProductVariantPriceFixed { priceValue } } }
    } } } } } } }`);
  interface Product {
    discount: { amountOff?: number; percentOffComputed?: number | null } | null;
    productVariantPagination: { nodes: { priceValue?: number }[] };
  }
  const { campaignPagination } = data as {
    campaignPagination: { nodes: { offersPagination: { nodes: { product?: Product }[] } }[] };
  };
  // Products without a flat discount drop out here, as does an amount of 0.
  const flat = campaignPagination.nodes
    .flatMap(({ offersPagination }) => offersPagination.nodes)
    .flatMap(({ product }) => (product?.discount?.amountOff ? [product] : []));
  const told = flat.filter(({ discount }) => typeof discount?.percentOffComputed === "number");
  // Both kinds must occur: some flat discounts told in percent, and some not.
  expect(told.length).toBeGreaterThan(0);
  expect(told.length).toBeLessThan(flat.length);
  // 5 off a price of 50 is 10 percent, and toBeCloseTo with 0 digits accepts a difference below
  // 0.5. A variant without a price counts as 0, which gives Infinity and fails.
  for (const { discount, productVariantPagination } of told)
    for (const { priceValue = 0 } of productVariantPagination.nodes)
      expect(((discount?.amountOff ?? 0) / priceValue) * 100).toBeCloseTo(
        discount?.percentOffComputed ?? 0,
        0,
      );
});
