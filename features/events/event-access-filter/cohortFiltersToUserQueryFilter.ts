import { audienceCriteria, criterionNames } from "../../targeting/audience/audienceCriteria";
import type { CohortUserFilters } from "../../targeting/audience/cohortUserValue";
import { allOf, userNode } from "../../targeting/audience/queryNodes";
import {
  userQueryFilterSchema,
  type UserQueryFilter,
} from "../../targeting/audience/userQueryFilterSchema";
import type { CohortCriteria } from "../../targeting/editor/cohortCriteria";

const write = <Name extends CohortCriteria>(
  name: Name,
  value: CohortUserFilters[Name],
  referenceDate: Date,
) => audienceCriteria[name].event?.write(value, referenceDate) ?? [];

export const writeNodes = (filters: CohortUserFilters, referenceDate: Date): UserQueryFilter[] =>
  criterionNames.flatMap((name) => write(name, filters[name], referenceDate));

/**
 * The criteria of an audience as events store them. Ages and time in the company count at the
 * reference date. Throws for criteria that the API could not read.
 */
export const cohortFiltersToUserQueryFilter = (
  filters: CohortUserFilters | null | undefined,
  referenceDate: Date = new Date(),
): UserQueryFilter =>
  filters ? userQueryFilterSchema.parse(allOf(writeNodes(filters, referenceDate))) : userNode({});
