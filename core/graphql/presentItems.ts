interface List<Node, Edge> {
  nodes?: readonly (Node | null | undefined)[] | null;
  edges?: readonly (Edge | null | undefined)[] | null;
}

/** A list that grew out of order has places that no page filled yet: these give what is there. */
export const presentItems = <Item>(
  items: readonly (Item | null | undefined)[] | null | undefined,
): Item[] => (items ?? []).filter((item): item is Item => item !== null && item !== undefined);

export const presentEdges = <Edge>(list: List<unknown, Edge> | null | undefined): Edge[] =>
  presentItems(list?.edges);

/** The nodes of a list, whether it has them itself or on its edges. */
export const presentNodes = <Node>(
  list: List<Node, { node?: Node | null }> | null | undefined,
): Node[] => {
  const nodes = presentItems(list?.nodes);
  return nodes.length ? nodes : presentItems(presentEdges(list).map(({ node }) => node));
};
