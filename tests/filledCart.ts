/*
 * Prepares a cart through the API, without a page. It signs the account in, reads its active cart
 * and the products on offer, flattens these into one list of variants, then looks up a variant for
 * each wanted article and adds it with a mutation. The caller also gets ask and the cart's id, to
 * go on querying the same cart.
 */
import { askingAs } from "./ask";

interface Variant {
  id: string;
  priceValue?: number;
  inventoryQuantity: number;
}
interface Campaigns {
  campaignPagination: {
    nodes: {
      categoriesPagination: { nodes: { name: string }[] };
      offersPagination: {
        nodes: {
          product?: {
            metadata: { beneficiaryFirstNameRequired: boolean } | null;
            productVariantPagination: { nodes: Variant[] };
          };
        }[];
      };
    }[];
  };
}

/**
 * Product and price stand inside inline fragments, so other kinds of offer or variant come without
 * them; hence both are optional in the types.
 */
const plainVariants = `{ campaignPagination(take: 300) { nodes {
  categoriesPagination { nodes { name } } offersPagination { nodes {
  ... on OfferProduct { product { metadata { beneficiaryFirstNameRequired }
    productVariantPagination { nodes { id inventoryQuantity ... on ProductVariantPriceFixed { priceValue } } }
  } } } } } } }`;

interface Article {
  /** The least price, in cents. */
  from: number;
  /**
   * "all" takes the inventoryQuantity of the variant found, so it goes with isScarce, where that
   * is 1 to 10; elsewhere it is -1.
   */
  quantity: number | "all";
  /** One of which few are left. */
  isScarce?: boolean;
  /** In French. */
  category?: string;
}

/** Signs a demo account in and puts articles into its cart; gives the options for a visit. */
export const filledCart = async (account: string, articles: Article[]) => {
  const { ask, options } = await askingAs(account);
  const { viewer } = await ask<{ viewer: { activeCart: { id: string } } }>(
    "{ viewer { activeCart { id } } }",
  );
  const { campaignPagination } = await ask<Campaigns>(plainVariants);
  // Products that need a beneficiary's first name are left out, since the mutation below sends
  // empty metadata.
  const variants = campaignPagination.nodes.flatMap(({ categoriesPagination, offersPagination }) =>
    offersPagination.nodes.flatMap(({ product }) =>
      product && !product.metadata?.beneficiaryFirstNameRequired
        ? product.productVariantPagination.nodes.map((variant) => ({
            ...variant,
            categories: categoriesPagination.nodes.map(({ name }) => name),
          }))
        : [],
    ),
  );
  for (const { from, quantity, isScarce = false, category } of articles) {
    // Takes the first match in the order of the campaigns, not the cheapest: from 2000 may give
    // 2500 though a 2000 comes later. A missing price counts as 0, and a stock of 0 or of 11 fits
    // neither kind.
    const index = variants.findIndex(
      ({ priceValue = 0, inventoryQuantity: left, categories }) =>
        priceValue >= from &&
        (isScarce ? left > 0 && left <= 10 : left === -1) &&
        (!category || categories.includes(category)),
    );
    const [variant] = variants.splice(index, 1);
    await ask(
      `mutation ($cart: ID!, $variant: ID!, $quantity: Int!) {
        cartItemCreate(cartId: $cart, productVariantId: $variant, input: { quantity: $quantity, metadata: {} }) {
          cart { id }
        }
      }`,
      {
        cart: viewer.activeCart.id,
        variant: variant?.id,
        quantity: quantity === "all" ? variant?.inventoryQuantity : quantity,
      },
    );
  }
  return { ask, options, cartId: viewer.activeCart.id };
};
