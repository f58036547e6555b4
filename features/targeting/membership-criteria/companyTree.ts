import type { TreeNode } from "../../../ui/forms/inputs/treeNodes";

export interface CompanyNode {
  id: string;
  name: string;
  subsidiaries: CompanyNode[];
}

export const isNode = (value: unknown): value is CompanyNode => {
  const { id, name, subsidiaries } = Object(value) as Record<string, unknown>;
  return typeof id === "string" && typeof name === "string" && Array.isArray(subsidiaries);
};

const toNode = ({ id, name, subsidiaries }: CompanyNode): TreeNode => ({
  key: id,
  value: id,
  label: name,
  children: subsidiaries.filter(isNode).map(toNode),
});

/** A company with those below it, as a tree to choose from; nothing for a company that stands alone. */
export const companyTree = (tree: unknown): TreeNode | undefined =>
  isNode(tree) && tree.subsidiaries.length ? toNode(tree) : undefined;

export const nodesOf = (node: TreeNode): TreeNode[] => [
  node,
  ...(node.children ?? []).flatMap(nodesOf),
];
