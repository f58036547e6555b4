/*
 * Tests the cart through GraphQL queries, as a signed-in account would use it. Each test creates
 * an app of its own, so no cart carries over from one to the other. The first compares the carts
 * of two accounts; the second finds suitable articles in the catalogue, adds them repeatedly and
 * reads the quantities back after the steps that matter.
 */
import { expect, test } from "vitest";
import { createApp } from "../app";
import { visit } from "../testing";

test("everyone has a cart of their own, the same each time", async () => {
  const app = createApp({ instant: true });
  const cartOf = async (account: string) => {
    const { ask } = await visit(app, account);
    const { data } = await ask("{ viewer { activeCart { id cartItemsQuantity } } }");
    return (data as { viewer: { activeCart: object } }).viewer.activeCart;
  };
  const first = await cartOf("employee");
  expect(first).toMatchObject({ cartItemsQuantity: 0 });
  // A second visit by the same account must find the same cart id, not a new cart.
  expect(await cartOf("employee")).toEqual(first);
  expect(await cartOf("new")).not.toEqual(first);
});

/* oxlint-disable typescript/no-explicit-any -- answers are read as deep as a test needs */
test("the same article again raises its line, up to ten; another amount is another line", async () => {
  const { ask } = await visit(createApp({ instant: true }), "employee");
  const { data } = await ask(`{
    viewer { activeCart { id } }
    campaignPagination(take: 300) { nodes { offersPagination { nodes { ... on OfferProduct {
      product { metadata { beneficiaryFirstNameRequired dateRequired }
        productVariantPagination { nodes { id inventoryQuantity
          ... on ProductVariantPriceFixed { priceValue }
          ... on ProductVariantPriceRange { priceMin priceMax } } } } } } } } }
  }`);
  const { campaignPagination, viewer } = Object(data);
  // Articles that need a date or the name of a holder are left out, because the adds below send
  // empty metadata and would be refused.
  const variants = campaignPagination.nodes
    .flatMap(({ offersPagination }: any) => offersPagination.nodes)
    .filter(({ product }: any) => product?.metadata && !product.metadata.dateRequired)
    .filter(({ product }: any) => !product.metadata.beneficiaryFirstNameRequired)
    .flatMap(({ product }: any) => product.productVariantPagination.nodes);
  const fixed = variants.find((one: any) => one.priceValue && one.inventoryQuantity === -1);
  const range = variants.find((one: any) => one.priceMin);
  // Gives the code of the first error, or undefined when the add went through.
  const add = async (variant: any, input: object) => {
    const { errors } = await ask(
      `mutation ($cart: ID!, $variant: ID!, $input: CartItemCreateInput!) {
        cartItemCreate(cartId: $cart, productVariantId: $variant, input: $input) { cart { id } }
      }`,
      { cart: viewer.activeCart.id, variant: variant.id, input: { metadata: {}, ...input } },
    );
    return errors?.[0]?.extensions.code;
  };
  const quantities = async () => {
    const answer = await ask(
      "{ viewer { activeCart { cartItemPagination { nodes { quantity } } } } }",
    );
    const { nodes } = Object(answer.data).viewer.activeCart.cartItemPagination;
    // Sorted, so that the expectations do not depend on the order of the lines.
    return nodes.map(({ quantity }: any) => quantity).toSorted();
  };

  await add(fixed, { quantity: 1 });
  await add(fixed, { quantity: 2 });
  expect(await quantities()).toEqual([3]);
  // 8 alone would be allowed, but 3 + 8 = 11 is over ten. The line must then stay at 3, not be
  // filled up to the limit.
  expect(await add(fixed, { quantity: 8 })).toBe("cart-item/exceed-inventory-quantity");
  expect(await quantities()).toEqual([3]);
  // Three adds make two lines: the lowest amount comes twice and ends at quantity 2, the highest
  // once. With the 3 from before that gives 1, 2 and 3.
  for (const customAmount of [range.priceMin, range.priceMax, range.priceMin])
    expect(await add(range, { quantity: 1, customAmount })).toBeUndefined();
  expect(await quantities()).toEqual([1, 2, 3]);
});
