import { presentEdges } from "./presentItems";

interface GrowingList<Edge> {
  totalCount: number;
  edges: readonly (Edge | null | undefined)[];
}

/**
 * What a list holds now. Stored lists keep the end of a longer answer behind a shorter one: those
 * rows show twice, or are gone, so they are left out.
 */
export const listedEdges = <Edge extends { node: { id: string } }>(
  list: GrowingList<Edge> | null | undefined,
): Edge[] => {
  const byId = new Map<string, Edge>();
  for (const edge of presentEdges(list)) if (!byId.has(edge.node.id)) byId.set(edge.node.id, edge);
  return [...byId.values()].slice(0, list?.totalCount);
};
