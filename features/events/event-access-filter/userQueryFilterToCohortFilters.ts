import { audienceCriteria, criterionNames } from "../../targeting/audience/audienceCriteria";
import type { CohortUserFilters } from "../../targeting/audience/cohortUserValue";
import type { StoredNode } from "../../targeting/audience/criterion";
import { dig, nodesOf } from "../../targeting/audience/storedNodes";
import type { CohortCriteria } from "../../targeting/editor/cohortCriteria";

const branchesOf = (filter: unknown): StoredNode[] => [
  ...nodesOf(dig(filter, "and")),
  ...nodesOf(dig(filter, "or")),
];

const leavesOf = (node: StoredNode): StoredNode[] =>
  node.filterType === "operation" ? branchesOf(node).flatMap(leavesOf) : [node];

const read = <Name extends CohortCriteria>(
  name: Name,
  node: StoredNode,
  filters: CohortUserFilters,
) => audienceCriteria[name].event?.read(node, filters[name]);

const withNode = (filters: CohortUserFilters, node: StoredNode): CohortUserFilters => {
  for (const name of criterionNames) {
    const value = read(name, node, filters);
    if (value) return { ...filters, [name]: value };
  }
  return filters;
};

/** The criteria of a stored filter. Whatever is unknown in it says nothing. */
export const userQueryFilterToCohortFilters = (filter: unknown): CohortUserFilters => {
  const top = branchesOf(filter);
  // The order of the members is that of the summary of an event's access.
  return top.length ? top.flatMap(leavesOf).reduce(withNode, { customFields: [] }) : {};
};
