import type { FundedCart } from "../cart-allowances/fundedCart";

/** What a person agrees to when ordering: articles, amounts, and what pays them. */
export const cartTerms = ({ amounts, cartItemPagination, subventionsPagination }: FundedCart) => ({
  amounts,
  lines: cartItemPagination.nodes.map((line) => ({
    id: line.id,
    quantity: line.quantity,
    amounts: line.amounts,
    metadata: line.metadata,
  })),
  allowances: subventionsPagination.edges
    .filter(({ selectedAmount }) => selectedAmount > 0)
    .map(({ node, selectedAmount }) => ({ id: node.id, selectedAmount })),
});
