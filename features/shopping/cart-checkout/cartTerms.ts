import type { FundedCart } from "../cart-allowances/fundedCart";

/** What a person agrees to when ordering: articles, amounts, and what pays them. */
export const cartTerms = ({ amounts, cartItemPagination, subventionsPagination }: FundedCart) => [
  amounts,
  cartItemPagination.nodes.map((line) => [line.id, line.quantity, line.amounts, line.metadata]),
  subventionsPagination.edges
    .filter(({ selectedAmount }) => selectedAmount > 0)
    .map(({ node, selectedAmount }) => [node.id, selectedAmount]),
];
