import type { CohortUserValue } from "../../targeting/audience/cohortUserValue";
import type { StoredNode } from "../../targeting/audience/criterion";
import { isNode, nodesOf } from "../../targeting/audience/storedNodes";
import { isWritten, nameOf } from "../../targeting/audience/unknownConditions";
import { writeNodes } from "./cohortFiltersToUserQueryFilter";
import { userQueryFilterToCohortFilters } from "./userQueryFilterToCohortFilters";

/** The conditions that hold together; alternatives only say something as a whole. */
const conditionsOf = (filter: unknown): StoredNode[] => {
  if (!isNode(filter)) return [];
  return filter.filterType === "operation" && !nodesOf(filter.or).length
    ? nodesOf(filter.and)
    : [filter];
};

/** Known is what would be written again. */
const isKnown = (node: StoredNode): boolean =>
  nameOf(node) === "" ||
  isWritten([node], writeNodes(userQueryFilterToCohortFilters({ and: [node] })));

/** The stored criteria of an event's access as the editor holds them. */
export const readAccessFilter = (filter: unknown): Pick<CohortUserValue, "filters" | "unknown"> => {
  const conditions = conditionsOf(filter);
  return {
    filters: userQueryFilterToCohortFilters({ and: conditions.filter(isKnown) }),
    unknown: conditions
      .filter((node) => !isKnown(node))
      .map((condition) => ({ name: nameOf(condition), filter: "event", condition })),
  };
};
