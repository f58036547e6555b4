import { presentEdges, presentItems } from "./presentItems";

interface Identified {
  id: string;
}

/** Each thing once, where it comes first. */
const once = <Item>(items: Item[], idOf: (item: Item) => string): Item[] => {
  const byId = new Map<string, Item>();
  for (const item of items) if (!byId.has(idOf(item))) byId.set(idOf(item), item);
  return [...byId.values()];
};

/**
 * What a list holds now. Stored lists keep the end of a longer answer behind a shorter one: those
 * rows show twice, or are gone, so they are left out.
 */
export const listedEdges = <Edge extends { node: Identified }>(
  list: { totalCount: number; edges: readonly (Edge | null | undefined)[] } | null | undefined,
): Edge[] => once(presentEdges(list), ({ node }) => node.id).slice(0, list?.totalCount);

/** The same of a list that is read without edges. */
export const listedNodes = <Node extends Identified>(
  list: { totalCount: number; nodes: readonly (Node | null | undefined)[] } | null | undefined,
): Node[] => once(presentItems(list?.nodes), ({ id }) => id).slice(0, list?.totalCount);
