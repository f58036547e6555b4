/*
 * Runs the operations of the orders pages against one app and checks their answers as a client
 * would see them. The search helper fetches order items by filter, and the tests compare those
 * lists with counts that the server gives on the same items. The app is created once for the file,
 * so what a test writes isn't undone by a new app for the next one.
 */
import { expect, test } from "vitest";
import type { OrdersSearchPageQuery } from "../../features/shopping/orders-page/OrdersSearchPage.generated";
import { createApp } from "../app";
import { visit } from "../testing";
import { operation } from "../testingOperations";

const app = createApp({ instant: true });

type Item = OrdersSearchPageQuery["orderItemPagination"]["edges"][number]["node"];
/**
 * The last millisecond of the current UTC day, so that an article archived earlier today still
 * falls under lte.
 */
const today = `${new Date().toISOString().slice(0, 10)}T23:59:59.999Z`;

/**
 * Filters are spread last: a test that passes productOrders replaces the default one whole. At
 * most 100 items come back, and the comparisons of sets below need the full list to fit in that.
 */
const search = async (account: string, filters: object): Promise<Item[]> => {
  const { ask } = await visit(app, account);
  const { data, errors } = await ask(operation("OrdersSearchPage"), {
    take: 100,
    skip: 0,
    sorter: { createdAt: "DESC" },
    filters: { productOrders: { product: { type: {} } }, ...filters },
  });
  expect(errors).toBeUndefined();
  return (data as OrdersSearchPageQuery).orderItemPagination.edges.map(({ node }) => node);
};

// A suspended person keeps what was bought before.
test.each(["employee", "suspended"])(
  "%s reads all that the orders pages select",
  async (account) => {
    const { ask } = await visit(app, account);
    const { data, errors } = await ask(operation("OrdersPage"), { take: 10, skip: 0 });
    expect(errors).toBeUndefined();
    // Finds ids in the raw JSON, which works only while the id directly follows the type name in
    // the selection.
    const ids = [...JSON.stringify(data).matchAll(/"Order","id":"([^"]+)"/g)].map(([, id]) => id);
    expect(ids.length).toBeGreaterThan(2);
    for (const name of ["OrderItems", "OrderInvoicesDropdown", "PaymentAcceptedPage"])
      expect((await ask(operation(name), { orderId: ids[0] })).errors).toBeUndefined();
    expect((await ask(operation("OrdersAppdragDisclaimer"))).errors).toBeUndefined();
  },
);

test("the filters tell available, archived and expired articles apart", async () => {
  const all = await search("employee", {});
  // Asks for an article that is not archived and either never expires or expires after today, on
  // an item whose status lets it have been delivered.
  const available = await search("employee", {
    articles: {
      archivedAt: { is: null },
      OR: [{ expiresAt: { is: null } }, { expiresAt: { gt: today } }],
    },
    status: { in: ["DELIVERED_PARTIAL", "DELIVERED_FULL", "REFUNDED_PARTIAL"] },
  });
  const archived = await search("employee", { articles: { archivedAt: { lte: today } } });
  const expired = await search("employee", { articles: { expiresAt: { lt: today } } });
  const idsOf = (items: Item[]) => new Set(items.map(({ id }) => id));
  // Works out the expected ids from the unfiltered list, so each filter is checked against the
  // counts and not against fixed ids.
  const where = (test_: (item: Item) => boolean) => idsOf(all.filter(test_));
  expect(idsOf(archived)).toEqual(where((item) => item.countProductArticlesArchived > 0));
  expect(idsOf(expired)).toEqual(where((item) => item.countProductArticlesExpired > 0));
  // One article that is neither archived nor expired makes the total larger than either count: of
  // 3 articles with 2 archived, one of them expired too, 3 is more than 2.
  for (const { productArticlePagination, ...item } of available)
    expect(productArticlePagination.totalCount).toBeGreaterThan(
      Math.max(item.countProductArticlesArchived, item.countProductArticlesExpired),
    );
  // Two empty sets are equal and a loop over nothing checks nothing, so each list must hold
  // something for the checks above to mean anything.
  expect(Math.min(available.length, archived.length, expired.length)).toBeGreaterThan(0);

  const tickets = await search("employee", {
    productOrders: { product: { type: { in: ["TICKET"] } } },
  });
  expect(idsOf(tickets)).toEqual(where(({ offer }) => offer.__typename === "OfferTicket"));
  const [first] = all;
  // The first eight characters of a name must be enough to find its item again.
  expect(await search("employee", { search: first?.offer.name.slice(0, 8) })).toContainEqual(first);
});

test("a note is kept, cut of its blanks, and taken away by an empty one", async () => {
  const { ask } = await visit(app, "employee");
  const orderItemId = (await search("employee", {}))[0]?.id;
  // Answers the error code if there is one, else the result of the mutation, so that both outcomes
  // can be expected in one line.
  const write = async (comment: string) => {
    const { data, errors } = await ask(operation("UpdateOrderItemComment"), {
      comment,
      orderItemId,
    });
    return errors?.[0]?.extensions.code ?? data?.orderItemComment;
  };
  expect(await write("  Pour Léa ")).toMatchObject({ orderItem: { comment: "Pour Léa" } });
  // One character over the limit of 200.
  expect(await write("x".repeat(201))).toBe("validation-error");
  expect(await write("")).toMatchObject({ orderItem: { comment: "" } });
});

test("an archived article counts at once, and can be taken out again", async () => {
  const { ask } = await visit(app, "employee");
  // Starts from an item with nothing archived, so that the first toggle must give exactly 1 and
  // the second brings it back to 0.
  const item = (await search("employee", { status: { is: "DELIVERED_FULL" } })).find(
    ({ countProductArticlesArchived }) => countProductArticlesArchived === 0,
  );
  const { data } = await ask(operation("OrderCartArchiveArchivedProductArticles"), {
    orderItemId: item?.id,
  });
  const [, productArticleId] = /"ProductArticle","id":"([^"]+)"/.exec(JSON.stringify(data)) ?? [];
  // The count is read from the mutation's own answer, with no second query: the page can show it
  // straight away.
  const toggle = async () => {
    const answer = await ask(operation("OrderCartArchiveToggleArchive"), { productArticleId });
    return JSON.stringify(answer.data);
  };
  expect(await toggle()).toContain('"countProductArticlesArchived":1');
  expect(await toggle()).toContain('"countProductArticlesArchived":0');
});
