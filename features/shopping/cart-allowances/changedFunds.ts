interface Fund {
  isEnabled: boolean;
  node: { id: string };
}

/** The allowances whose switch stands otherwise than in the cart, with what they must become. */
export const changedFunds = (edges: readonly Fund[], selectedIds: readonly string[]) =>
  edges
    .map(({ isEnabled, node }) => ({
      subventionId: node.id,
      isEnabled,
      enable: selectedIds.includes(node.id),
    }))
    .filter(({ isEnabled, enable }) => isEnabled !== enable)
    .map(({ subventionId, enable }) => ({ subventionId, enable }));
