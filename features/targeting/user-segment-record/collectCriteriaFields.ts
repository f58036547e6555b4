import { isGroup, type CriteriaNode } from "./criteriaNode";

/** The field of every condition under a node, in order. */
export const collectCriteriaFields = (node: CriteriaNode): string[] =>
  isGroup(node) ? node.criterias.flatMap(collectCriteriaFields) : [node.field];
