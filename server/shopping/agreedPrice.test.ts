/*
 * Goes through the campaigns and allowances an employee sees, works out a price with the shared
 * pricing functions, adds the article and compares that price with what the cart gained. All
 * rounds use one app and one cart that is not emptied between them, so allowances run down as the
 * test goes on and each price has to be measured as a difference. The last part checks that enough
 * cases were met and that the cart's totals agree with its lines and funds.
 */
import { expect, test } from "vitest";
import type {
  CampaignDetailsQuery,
  CampaignOffersQuery,
} from "../../features/catalog/campaign-page/CampaignPage.generated";
import type { ViewerCartQuery } from "../../features/shopping/cart-page/CartPage.generated";
import { allowanceTotalPrice } from "../../core/pricing/allowancePrice";
import { applyProductDiscount } from "../../core/pricing/productDiscount";
import {
  allowanceQuantityLimit,
  effectiveInventoryQuantity,
} from "../../core/pricing/quantityLimits";
import { createApp } from "../app";
import { visit } from "../testing";
import { operation } from "../testingOperations";

const app = createApp({ instant: true });
const { ask } = await visit(app, "employee");

/**
 * The type of the answer is only asserted, so an error has to throw here; otherwise it would
 * surface later as a missing field.
 */
const read = async <Data>(name: string, variables?: object): Promise<Data> => {
  const { data, errors } = await ask(operation(name), variables);
  if (errors) throw new Error(`${name}: ${errors.map(({ message }) => message).join()}`);
  return data as Data;
};

const readCart = async () => {
  const { viewer } = await read<ViewerCartQuery>("ViewerCart");
  if (!viewer?.activeCart) throw new Error("no cart");
  return viewer.activeCart;
};

/**
 * Asks for up to 300 campaigns in one page; the test covers what that page holds.
 */
const campaignIds = async () => {
  const { campaignPagination } = await ask(
    "{ campaignPagination(take: 300) { nodes { id } } }",
  ).then(({ data }) => data as { campaignPagination: { nodes: { id: string }[] } });
  return campaignPagination.nodes.map(({ id }) => id);
};

test("the price shown is the price that the cart then holds, whatever the allowance", async () => {
  const kinds = new Set<string>();
  const refusals: string[] = [];
  let adds = 0;
  for (const campaignId of await campaignIds()) {
    const details = await read<CampaignDetailsQuery>("CampaignDetails", { campaignId });
    // Only the number is taken from this first answer. The allowances themselves are read anew in
    // the loop, by their index.
    const count = details.catalog?.campaign?.viewerDiscountSubventionsWithUsage.length ?? 0;
    for (let index = 0; index < count; index += 1) {
      // Read again each time, as the page does: the last add has used some of it.
      const page = await read<CampaignDetailsQuery>("CampaignDetails", { campaignId });
      const usage = page.catalog?.campaign?.viewerDiscountSubventionsWithUsage[index];
      if (!usage) continue;
      const offers = await read<CampaignOffersQuery>("CampaignOffers", {
        campaignId,
        subventionIncluded: true,
        subventionId: usage.subvention.id,
      });
      // The offers were asked for with this allowance's id, and a count of one picks an offer to
      // which it applies.
      const offer = offers.catalog?.campaign?.offersPagination.nodes.find(
        ({ subventionsPagination }) => subventionsPagination?.totalCount === 1,
      );
      const product = offer && "product" in offer ? offer.product : undefined;
      const variant = product && "discount" in product && product.productVariantPagination.nodes[0];
      if (!variant || variant.__typename !== "ProductVariantPriceFixed" || !variant.priceValue)
        continue;
      // The wish goes round 1, 2, 3 with the adds that succeeded: after 4 of them it is 1 + 4 % 3
      // = 2. Stock and allowance may lower it, and below 1 there is nothing to buy.
      const quantity = Math.min(
        1 + (adds % 3),
        effectiveInventoryQuantity(variant.inventoryQuantity),
        allowanceQuantityLimit(usage, variant.priceValue),
      );
      if (quantity < 1) continue;

      const unitPrice = applyProductDiscount(variant.priceValue, product.discount);
      const shown = allowanceTotalPrice(unitPrice, quantity, usage);
      // Read before the add, since earlier rounds have left their lines in the cart.
      const before = (await readCart()).amounts;
      const { data, errors } = await ask(operation("OrderAddItem"), {
        cartId: (await readCart()).id,
        productVariantId: variant.id,
        input: { quantity, metadata: {} },
        discountSubventionId: usage.subvention.id,
      });
      // What the page cannot know beforehand is refused, never sold at another price.
      if (!data?.cartItemCreate) {
        refusals.push(String(errors?.[0]?.extensions.code));
        continue;
      }
      const { amounts } = await readCart();
      // Funds and fees are left out, as the price shown covers only the article and its allowance.
      // If prices go from 50 to 90 and discounts from 10 to 25, the cart held 40 and now holds 65,
      // so the price shown must have been 25.
      const held = (of: typeof amounts) => of.pricesAmountAfterTaxes - of.discountSubventionsAmount;
      expect(held(amounts) - held(before)).toBe(shown);
      kinds.add(usage.__typename);
      adds += 1;
    }
  }
  // Refusals are fine only with these two beginnings of a code. One without a code was stored as
  // the text "undefined" and fails here.
  expect(refusals.filter((code) => !/^cart-item\/(exceed|uninteresting)/.test(code))).toEqual([]);
  // Rounds can be skipped or refused, so these two lines keep the test from passing with little or
  // nothing compared.
  expect(kinds.size).toBe(3);
  expect(adds).toBeGreaterThan(6);

  const { amounts, cartItemPagination, subventionsPagination } = await readCart();
  const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);
  const lines = cartItemPagination.nodes.map((line) => line.amounts);
  // An amount of the cart must be the sum over its lines, with a line without an allowance
  // counting as 0.
  expect(amounts.pricesAmountAfterTaxes).toBe(sum(lines.map((line) => line.totalPriceAfterTaxes)));
  expect(amounts.discountSubventionsAmount).toBe(
    sum(lines.map((line) => line.totalDiscountSubventionAmount ?? 0)),
  );
  expect(amounts.fundsAmount).toBe(
    sum(subventionsPagination.edges.map(({ selectedAmount }) => selectedAmount)),
  );
  expect(amounts.totalAmountAfterTaxes).toBe(
    amounts.pricesAmountAfterTaxes -
      amounts.discountSubventionsAmount -
      amounts.fundsAmount +
      amounts.feesAmountAfterTaxes,
  );
});
