/*
 * Turns the editor's criteria into the filter stored with an event: each criterion writes its own
 * nodes, allOf joins them and the schema checks the whole. Nodes follow the order of
 * criterionNames, not that of the filters' keys.
 */
import { audienceCriteria, criterionNames } from "../../targeting/audience/audienceCriteria";
import type { CohortUserFilters } from "../../targeting/audience/cohortUserValue";
import { allOf, userNode } from "../../targeting/audience/queryNodes";
import {
  userQueryFilterSchema,
  type UserQueryFilter,
} from "../../targeting/audience/userQueryFilterSchema";
import type { CohortCriteria } from "../../targeting/editor/cohortCriteria";

/**
 * A criterion without an event part adds nothing.
 */
const write = <Name extends CohortCriteria>(name: Name, value: CohortUserFilters[Name]) =>
  audienceCriteria[name].event?.write(value) ?? [];

/**
 * Exported without the schema check because readAccessFilter compares stored conditions with these
 * nodes.
 */
export const writeNodes = (filters: CohortUserFilters): UserQueryFilter[] =>
  criterionNames.flatMap((name) => write(name, filters[name]));

/**
 * The criteria of an audience as events store them. Throws for criteria that the API could not read.
 */
export const cohortFiltersToUserQueryFilter = (
  filters: CohortUserFilters | null | undefined,
): UserQueryFilter =>
  filters ? userQueryFilterSchema.parse(allOf(writeNodes(filters))) : userNode({});
