import { isGroup, type UserSegmentBaseCriteria } from "./userSegmentCriteria";

/** The field of every condition under a node, in order. */
export const collectCriteriaFields = (node: UserSegmentBaseCriteria): string[] =>
  isGroup(node) ? node.criterias.flatMap(collectCriteriaFields) : [node.field];
