import type { CohortSelectionMode, UsersArgsFilter } from "../../../core/graphql/types.generated";
import { audienceCriteria, eachCriterion } from "./audienceCriteria";
import { cohortToUsersFilter } from "./cohortToUsersFilter";
import type { CohortUserFilters, CohortUserValue } from "./cohortUserValue";
import type { StoredNode } from "./criterion";
import type { ProofFileKind } from "./proofFileKind";
import { isNode, nodesOf } from "./storedNodes";
import { isWritten, mergeConditions, nameOf } from "./unknownConditions";

type Kinds = readonly ProofFileKind[] | null | undefined;

const readFilters = (filter: UsersArgsFilter, kinds: Kinds): CohortUserFilters =>
  eachCriterion((name) => audienceCriteria[name].people.read(filter, kinds));

interface Part {
  name: string;
  condition: StoredNode;
}

/** Every condition as a filter of its own. */
const partsOf = (filter: UsersArgsFilter): Part[] => {
  const { companyMembership = {}, ...others } = filter;
  const membership = Object.entries(companyMembership ?? {}).flatMap(([name, value]) => {
    const part = (condition: unknown, about: string): Part => ({
      name: about,
      condition: { companyMembership: { [name]: condition } },
    });
    // Alternatives only say something together.
    if (name === "OR" || !Array.isArray(value) || !value.some(isNode))
      return [part(value, nameOf({ [name]: value }))];
    return nodesOf(value).map((one) =>
      part([one], typeof one.key === "string" ? one.key : nameOf(one)),
    );
  });
  return [
    ...Object.entries(others).map(([name, value]) => ({ name, condition: { [name]: value } })),
    ...membership,
  ];
};

/**
 * A stored audience as the editor holds it. What the screen itself asks for beneath every choice is
 * no part of it.
 */
export const usersFilterToCohort = (
  filter: UsersArgsFilter | null | undefined,
  selectionMode: CohortSelectionMode,
  proofFileKinds?: Kinds,
  additionalFilters?: UsersArgsFilter,
): CohortUserValue => {
  if (selectionMode === "ALL") return { mode: "ALL" };
  if (selectionMode === "MANUAL") {
    const { in: chosen, notIn: leftOut } = filter?.id ?? {};
    return { mode: "SELECT", isExclusionMode: Boolean(leftOut), userIds: leftOut ?? chosen ?? [] };
  }
  // Known is what would be written again.
  const isKnown = ({ condition }: Part) => {
    const filters = readFilters(condition, proofFileKinds);
    return isWritten(
      condition,
      cohortToUsersFilter({ mode: "FILTER", filters, additionalFilters }),
    );
  };
  const parts = partsOf(filter ?? {});
  const known = parts.filter(isKnown);
  return {
    mode: "FILTER",
    filters: readFilters(
      known.reduce((merged, { condition }) => mergeConditions(merged, condition), {}),
      proofFileKinds,
    ),
    unknown: parts
      .filter((part) => !known.includes(part))
      .map((part) => ({ ...part, filter: "people" })),
  };
};
