interface Allowance {
  endsAt?: Date | null;
}

interface Cart {
  useSubventions: boolean;
  subventionsPagination: { edges: readonly { isEnabled: boolean; node: Allowance }[] };
  cartItemPagination: { nodes: readonly { discountSubvention?: Allowance | null }[] };
}

/**
 * Whether the cart counts on an allowance whose last moment has passed. It may still be shown until
 * midnight, but no longer pays.
 */
export const hasEndedAllowance = (cart: Cart, now = new Date()): boolean => {
  const hasEnded = (allowance: Allowance | null | undefined) =>
    Boolean(allowance?.endsAt && allowance.endsAt < now);
  return (
    (cart.useSubventions &&
      cart.subventionsPagination.edges.some(
        ({ isEnabled, node }) => isEnabled && hasEnded(node),
      )) ||
    cart.cartItemPagination.nodes.some(({ discountSubvention }) => hasEnded(discountSubvention))
  );
};
