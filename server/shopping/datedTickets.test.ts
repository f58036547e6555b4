/*
 * Follows one named ticket for a chosen day through the cart. It looks for a suitable variant and
 * two open days, tries to add the ticket with details missing or a day in the past, then adds it
 * properly and moves it to the second day. The price must follow the day while the holder stays
 * the same.
 */
import { expect, test } from "vitest";
import type { ViewerCartQuery } from "../../features/shopping/cart-page/CartPage.generated";
import { createApp } from "../app";
import { visit } from "../testing";
import { operation } from "../testingOperations";

const app = createApp({ instant: true });
const { ask } = await visit(app, "employee");

const cart = async () => {
  const { data } = await ask(operation("ViewerCart"));
  return (data as ViewerCartQuery).viewer?.activeCart;
};

const namedVariant = async () => {
  const { data } = await ask(`{ campaignPagination(take: 300) { nodes { offersPagination { nodes {
    ... on OfferProduct { product {
      metadata { beneficiaryFirstNameRequired dateRequired timeRequired }
      productVariantPagination { nodes { id } }
    } } } } } } }`);
  // The pattern relies on the fields coming back in the order in which the query asks for them. It
  // takes the first variant of a product that needs a name and a day but no time, so that a date
  // alone is enough.
  const found =
    /"beneficiaryFirstNameRequired":true,"dateRequired":true,"timeRequired":false},"productVariantPagination":{"nodes":\[{"id":"([^"]+)/.exec(
      JSON.stringify(data),
    );
  if (!found?.[1]) throw new Error("no named tickets for a day are on sale");
  return found[1];
};

/** The next days that are open and have stock enough. */
const openDays = async (productVariantId: string) => {
  const days: { date: string; price: number }[] = [];
  // Starting two days ahead keeps the day in the future even while the date in UTC is behind the
  // one in Paris.
  for (let ahead = 2; days.length < 2; ahead += 1) {
    const date = new Date(Date.now() + ahead * 24 * 3600 * 1000).toISOString().slice(0, 10);
    const { data } = await ask(operation("VariantDynamicPrice"), {
      productVariantId,
      input: { date },
    });
    const price = data?.productVariantGetDynamicPrice as {
      amount: number;
      discountAmount: number;
      inventoryQuantity: number;
    } | null;
    // No price means that the day cannot be booked, and 0 that it is sold out. A null inventory
    // passes.
    if (price && price.inventoryQuantity !== 0)
      days.push({ date, price: price.amount - price.discountAmount });
  }
  return days;
};

test("a dated ticket keeps its holders when its day changes, at that day's price", async () => {
  const productVariantId = await namedVariant();
  const [first, second] = await openDays(productVariantId);
  const beneficiaries = [{ firstName: "Léa", lastName: "Roy", birthdate: "2012-05-04" }];
  const add = async (metadata: object) => {
    const answer = await ask(operation("OrderAddItem"), {
      cartId: (await cart())?.id,
      productVariantId,
      input: { quantity: 1, metadata },
    });
    return answer.errors?.[0]?.extensions.code;
  };
  // Each of these three calls has one thing wrong: no holders, no day, a day in the past. The
  // fourth has both right and must succeed.
  expect(await add({ date: first?.date })).toBe("validation-error");
  expect(await add({ beneficiaries })).toBe("validation-error");
  expect(await add({ date: "2020-01-01", beneficiaries })).toBe("validation-error");
  expect(await add({ date: first?.date, beneficiaries })).toBeUndefined();

  // Reads the cart anew on each call, so the checks after the update see the stored line.
  const line = async () => (await cart())?.cartItemPagination.nodes[0];
  expect((await line())?.amounts.unitPriceAfterTaxes).toBe(first?.price);
  // Sends the new day without the holders, which the line must then keep by itself.
  const { errors } = await ask(operation("CartUpdateItemQuantity"), {
    cartId: (await cart())?.id,
    cartItemId: (await line())?.id,
    input: { quantity: 1, metadata: { date: second?.date } },
  });
  expect(errors).toBeUndefined();
  expect(await line()).toMatchObject({
    amounts: { unitPriceAfterTaxes: second?.price },
    metadata: { date: second?.date, beneficiaries },
  });
});
