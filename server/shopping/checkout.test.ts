/*
 * Runs purchases through the whole application, from the cart to the payment page, the invoice and
 * the cancellation. The helpers send GraphQL operations as a signed-in visitor and reduce the
 * answers to an error code, a payment address or a few numbers, which the tests compare before and
 * after an order. Payment answers, invoices and vouchers go through plain HTTP requests to the
 * same app. Steps within a test build on each other, since each leaves a cart, an address or a
 * stock that the next one needs.
 */
import { beforeEach, expect, test } from "vitest";
import { createApp } from "../app";
import { endOfParisDay, parisDay } from "../parisDay";
import { post, visit } from "../testing";
import { operation } from "../testingOperations";

type App = ReturnType<typeof createApp>;
type Visitor = Awaited<ReturnType<typeof visit>>;

let app: App;
let employee: Visitor;
// The tests use up stock and budgets and move the clock, so each one builds its own app and signs
// in to it again.
beforeEach(async () => {
  app = createApp({ instant: true });
  employee = await visit(app, "employee");
});

/**
 * Undefined means that the call succeeded, and several tests rely on that. Errors after the first
 * are not looked at.
 */
const codeOf = ({ errors }: Awaited<ReturnType<Visitor["ask"]>>) => errors?.[0]?.extensions.code;

interface Variant {
  id: string;
  __typename: string;
  inventoryQuantity: number;
  priceValue?: number;
  priceMax?: number;
}

const variantsOf = async ({ ask }: Visitor): Promise<Variant[]> => {
  const { data } = await ask(`{ campaignPagination(take: 300) { nodes { offersPagination { nodes {
    ... on OfferProduct { product { discount { id } productVariantPagination { nodes {
      __typename id inventoryQuantity
      ... on ProductVariantPriceFixed { priceValue } ... on ProductVariantPriceRange { priceMax }
    } } } } } } } } }`);
  // Searching the JSON text spares walking through the nested pages. The pattern needs __typename
  // to come first in the query and the variant to stay flat: it stops at the first closing brace,
  // so a nested field would cut the object short and JSON.parse would throw.
  const text = JSON.stringify(data);
  return [...text.matchAll(/\{"__typename":"ProductVariant[^}]*\}/g)].map(
    ([variant]) => JSON.parse(variant) as Variant,
  );
};

/**
 * Takes the first variant that fits and fails loudly if there is none, so that a test cannot pass
 * without an article.
 */
const pick = async (visitor: Visitor, test_: (variant: Variant) => boolean): Promise<Variant> => {
  const found = (await variantsOf(visitor)).find(test_);
  if (!found) throw new Error("no such variant is on sale");
  return found;
};

/**
 * Asked anew on each use, because a paid cart is followed by another one with a different id.
 */
const cartIdOf = async ({ ask }: Visitor) =>
  (
    (await ask("{ viewer { activeCart { id } } }")).data as {
      viewer: { activeCart: { id: string } };
    }
  ).viewer.activeCart.id;

const add = async (visitor: Visitor, variant: Variant, quantity = 1, input: object = {}) =>
  visitor.ask(operation("OrderAddItem"), {
    cartId: await cartIdOf(visitor),
    productVariantId: variant.id,
    input: { quantity, metadata: {}, ...input },
  });

/**
 * The cart can be named, to try one that is already paid or belongs to somebody else. On an error
 * the data is missing, so url is undefined, which differs from the empty url of an order without a
 * payment page.
 */
const checkOut = async (visitor: Visitor, cartId?: string) => {
  const answer = await visitor.ask(operation("CartCheckout"), {
    cartId: cartId ?? (await cartIdOf(visitor)),
    returnTo: "http://localhost",
  });
  return { code: codeOf(answer), url: (answer.data?.cartCheckout as { url: string } | null)?.url };
};

/**
 * Checkout refuses a person without a billing address, so tests that get as far as that check call
 * this first.
 */
const giveAddress = async ({ ask }: Visitor) => {
  const { data } = await ask("{ viewer { id } }");
  const answer = await ask(operation("PersonnalAddressFormUpdate"), {
    userId: (data as { viewer: { id: string } }).viewer.id,
    input: {
      billingAddress: { address1: "3 quai Rambaud", zip: "69002", city: "Lyon", country: "FR" },
      shippingAddress: null,
    },
  });
  expect(answer.errors).toBeUndefined();
};

const answerPayment = (url: string, answer: string) =>
  app.request(url, { method: "POST", body: new URLSearchParams({ answer }) });

interface Allowance {
  amountConsumed: number;
  quantityConsumed: number;
  node: { name: string };
}
const used = async ({ ask }: Visitor) => {
  const { data } = await ask(
    "{ viewer { subventionPagination { edges { amountConsumed quantityConsumed node { name } } } } }",
  );
  const { viewer } = data as { viewer: { subventionPagination: { edges: Allowance[] } } };
  return viewer.subventionPagination.edges;
};
const stockOf = async (visitor: Visitor, id: string) =>
  (await pick(visitor, (variant) => variant.id === id)).inventoryQuantity;

/**
 * A null stock fails this comparison, so the article found has a counted stock that can be seen to
 * fall. It also has more than the 11 pieces that a later test asks for.
 */
const isScarce = ({ inventoryQuantity }: Variant) => inventoryQuantity >= 24;

test("a cart is paid once; stock and budgets fall by it, and rise again when it is cancelled", async () => {
  const variant = await pick(employee, isScarce);
  const budgets = await used(employee);
  await add(employee, variant, 2);
  const cartId = await cartIdOf(employee);
  // The refusal orders nothing, so the same cart can go on to be paid below.
  expect((await checkOut(employee)).code).toBe("cart/billing-address-required");
  await giveAddress(employee);

  const { ask } = employee;
  // One fund less, so that something is left to pay by card.
  await ask(operation("CartDisableSubventions"), { cartId });
  const { data: cart } = await ask(
    "{ viewer { activeCart { amounts { totalAmountAfterTaxes } } } }",
  );
  // The total is the one number in this answer, so the first run of digits is the amount in cents:
  // 4250 becomes 42.50 on the payment page.
  const total = Number(JSON.stringify(cart).match(/\d+/)?.[0]);
  const { url = "" } = await checkOut(employee);
  const page = await app.request(`${url}?lang=en`);
  expect(await page.text()).toContain(`€${(total / 100).toFixed(2)}`);

  // Both answers are sent at once, like a double click. Both must lead to the success page, yet
  // the stock checked below may fall by 2 and not by 4.
  const answers = await Promise.all([answerPayment(url, "pay"), answerPayment(url, "pay")]);
  for (const answer of answers)
    expect(answer.headers.get("location")).toBe(`http://localhost/cart/checkout/${cartId}/success`);
  expect((await checkOut(employee, cartId)).code).toBe("cart/already-paid");
  expect(await cartIdOf(employee)).not.toBe(cartId);
  expect(await stockOf(employee, variant.id)).toBe(variant.inventoryQuantity - 2);

  // The order is found under the id of its cart.
  const { data } = await ask(operation("OrderItems"), { orderId: cartId });
  const items = (data as { order: { orderItemPagination: { edges: { node: object }[] } } }).order
    .orderItemPagination.edges;
  expect(items).toHaveLength(1);
  expect(items[0]?.node).toMatchObject({ quantity: 2, status: "DELIVERED_FULL" });

  const { data: bills } = await ask(operation("OrderInvoicesDropdown"), { orderId: cartId });
  const [, invoice = ""] = /"url":"([^"]+)"/.exec(JSON.stringify(bills)) ?? [];
  const drawn = await (await app.request(invoice, { headers: employee.headers })).text();
  // The PDF writes its texts as hexadecimal strings before the Tj operator, so they are decoded to
  // be read.
  const texts = [...drawn.matchAll(/<([\da-f]+)> Tj/g)].map(([, hex = ""]) =>
    Buffer.from(hex, "hex").toString("latin1"),
  );
  // The bill draws its total last, which is why the last text is taken. Cutting at the no-break
  // space removes the currency sign, and 4250 cents must read 42,50.
  expect(texts.at(-1)?.split("\u00A0")[0]).toBe((total / 100).toFixed(2).replace(".", ","));

  // Cancelled twice on purpose: the stock must return to its old number, not rise 2 above it.
  await post(app, "/dev/control", { cancelOrder: cartId });
  await post(app, "/dev/control", { cancelOrder: cartId });
  expect(await stockOf(employee, variant.id)).toBe(variant.inventoryQuantity);
  expect(await used(employee)).toEqual(budgets);
});

test("what funds pay in full needs no payment page, and is taken off them to the cent", async () => {
  await giveAddress(employee);
  const before = await used(employee);
  await add(employee, await pick(employee, ({ priceValue }) => priceValue === 2000));
  const { data } = await employee.ask(operation("ViewerCart"));
  const { amounts } = (data as { viewer: { activeCart: { amounts: Record<string, number> } } })
    .viewer.activeCart;
  expect(amounts).toMatchObject({ totalAmountAfterTaxes: 0, feesAmountAfterTaxes: 0 });
  // An empty url means that the order was placed at once, without a payment.
  expect(await checkOut(employee)).toEqual({ code: undefined, url: "" });
  // Added up over all the allowances, because several funds can share one payment.
  const sum = (rows: Allowance[]) => rows.reduce((all, row) => all + row.amountConsumed, 0);
  expect(sum(await used(employee)) - sum(before)).toBe(amounts.fundsAmount);
});

test("a refusal, a changed cart and a sold-out article pay nothing", async () => {
  const admin = await visit(app, "admin");
  // A small stock lets one buyer take all of it in a single order.
  const variant = await pick(
    admin,
    (one) => one.inventoryQuantity === 3 || one.inventoryQuantity === 6,
  );
  await add(admin, variant, 1);
  const cartId = await cartIdOf(admin);
  // Without funds there is something left to pay by card, so checkout gives a payment address.
  await admin.ask(operation("CartDisableSubventions"), { cartId });
  const { url = "" } = await checkOut(admin);
  expect((await answerPayment(url, "refuse")).headers.get("location")).toBe(
    `http://localhost/cart/checkout/${cartId}/cancel`,
  );
  // The payment was opened for one article. With a second one in the cart it no longer matches
  // what was agreed, so paying at the old address must give a conflict.
  await add(admin, variant, 1);
  expect((await answerPayment(url, "pay")).status).toBe(409);

  // Somebody else buys all that is left.
  await add(employee, variant, variant.inventoryQuantity);
  await giveAddress(employee);
  await employee.ask(operation("CartDisableSubventions"), { cartId: await cartIdOf(employee) });
  // Both payments are opened while the stock is still there, because articles in a colleague's
  // cart are not held back. The first one paid takes them, and the second must fail when it is
  // answered, not just at checkout.
  const { url: other = "" } = await checkOut(employee);
  const { url: late = "" } = await checkOut(admin);
  expect((await answerPayment(other, "pay")).status).toBe(303);
  expect((await answerPayment(late, "pay")).status).toBe(409);
  expect((await checkOut(admin)).code).toBe("order/product-variant-exceed-stock");
  // The failed payment leaves the cart open: it is still the active one, under the same id.
  expect(await cartIdOf(admin)).toBe(cartId);
});

test("each reason not to sell has its own code", async () => {
  await giveAddress(employee);
  const scarce = await pick(employee, isScarce);
  const range = await pick(employee, ({ priceMax = 0 }) => priceMax >= 60_000);
  // More than 11 are in stock, so this refusal is about the quantity asked for and not about the
  // inventory.
  expect(codeOf(await add(employee, scarce, 11))).toBe("validation-error");
  expect(codeOf(await add(employee, scarce, -1))).toBe("validation-error");
  expect(codeOf(await add(employee, range, 1, { customAmount: -500 }))).toBe("validation-error");
  // The refused calls above have added nothing, so the cart must still be empty.
  expect((await checkOut(employee)).code).toBe("cart/cart-product-not-found");
  const soldOut = await pick(employee, ({ inventoryQuantity }) => inventoryQuantity === 0);
  expect(codeOf(await add(employee, soldOut))).toBe("cart-item/exceed-inventory-quantity");

  await add(employee, range, 3, { customAmount: 60_000 });
  // Sent without the helper, which would drop the limit that comes with the code. Three at 60000
  // make 180000, over the 100000 allowed in a day.
  const answer = await employee.ask(operation("CartCheckout"), {
    cartId: await cartIdOf(employee),
  });
  expect(answer.errors?.[0]?.extensions).toMatchObject({
    code: "payment-limit/ceiling-reached",
    limit: 100_000,
  });

  // No address is given here, since the company's balance is checked before the person's details.
  const poor = await visit(app, "other-company");
  await add(poor, await pick(poor, ({ priceValue }) => priceValue === 5000));
  expect((await checkOut(poor)).code).toBe("company/wallet-not-provisionned");

  const admin = await visit(app, "admin");
  await add(admin, range, 1, { customAmount: 5000 });
  const lastDay = parisDay(new Date(Date.now() + 37 * 24 * 3600 * 1000));
  // In the last second before midnight in Paris, the fund has ended but is still shown.
  await post(app, "/dev/control", { now: endOfParisDay(lastDay) });
  // The same person signs in again after the clock has moved. The line added before is still in
  // the cart, otherwise the code would be the one for an empty cart.
  const late = await visit(app, "admin");
  expect((await checkOut(late)).code).toBe("cart/subvention-expired");
});

test("nobody else reaches a cart, an order or its vouchers, not even the administrator", async () => {
  // The employee has delivered orders from the start, so nothing needs to be bought first.
  const { data } = await employee.ask(operation("OrdersSearchPage"), {
    take: 5,
    skip: 0,
    sorter: { createdAt: "DESC" },
    filters: { status: { in: ["DELIVERED_FULL"] }, productOrders: { product: { type: {} } } },
  });
  const { orderItemPagination } = data as {
    orderItemPagination: { edges: { node: { id: string } }[] };
  };
  const urls: string[] = [];
  for (const { node } of orderItemPagination.edges) {
    const { data: list } = await employee.ask(
      `{ orderItem(orderItemId: "${node.id}") { productArticlePagination { nodes { file { url } } } } }`,
    );
    // An article shown on a partner's page has no file. Its null holds no address, so the pattern
    // passes over it.
    urls.push(...[...JSON.stringify(list).matchAll(/http[^"]+/g)].map(([url]) => url));
  }
  const [url = ""] = urls;
  const voucher = await app.request(url, { headers: employee.headers });
  expect(voucher.headers.get("content-type")).toBe("application/pdf");
  expect((await voucher.text()).startsWith("%PDF-1.4")).toBe(true);
  // The browser must not show it again once the person has signed out.
  expect(voucher.headers.get("cache-control")).toBe("no-store");

  const admin = await visit(app, "admin");
  // The answer is 404, the same as for a file that does not exist, and the order and the cart
  // below are likewise reported as not found.
  expect((await app.request(url, { headers: admin.headers })).status).toBe(404);
  const id = orderItemPagination.edges[0]?.node.id;
  expect(codeOf(await admin.ask(`{ orderItem(orderItemId: "${id}") { id } }`))).toBe(
    "order-item/not-found",
  );
  expect((await checkOut(admin, await cartIdOf(employee))).code).toBe("cart/not-found");
});
