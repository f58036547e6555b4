import type { CohortCriteria } from "../editor/cohortCriteria";
import type { CohortUserFilters } from "./cohortUserValue";
import { children } from "./criteria/children";
import { contract } from "./criteria/contract";
import { customFields } from "./criteria/customFields";
import { jobTitle } from "./criteria/jobTitle";
import { proofFiles } from "./criteria/proofFiles";
import { role } from "./criteria/role";
import { seniority } from "./criteria/seniority";
import { status } from "./criteria/status";
import { subsidiary } from "./criteria/subsidiary";
import { worksite } from "./criteria/worksite";
import type { AudienceFilter, Criterion } from "./criterion";

type AudienceCriteria = { [Name in CohortCriteria]: Criterion<Name> };

/**
 * Everything by which people can be chosen, in the order in which forms show it. A new criterion
 * begins in `CohortUserFilters`: the compiler then names what it lacks.
 */
export const audienceCriteria: AudienceCriteria = {
  contract,
  worksite,
  jobTitle,
  role,
  status,
  children,
  seniority,
  subsidiary,
  customFields,
  proofFiles,
};

export const criterionNames = Object.keys(audienceCriteria) as CohortCriteria[];

/** Criteria that a filter can't hold would be lost in it, and the audience be wider than chosen. */
export const criteriaOf = (filter: AudienceFilter): CohortCriteria[] =>
  criterionNames.filter((name) => audienceCriteria[name][filter]);

/** A value for each criterion. */
export const eachCriterion = (
  valueOf: <Name extends CohortCriteria>(name: Name) => CohortUserFilters[Name],
): CohortUserFilters => Object.fromEntries(criterionNames.map((name) => [name, valueOf(name)]));
