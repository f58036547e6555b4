/*
 * Carries a ticket's employee criteria between the form's filters, the API's properties and the
 * editor's locks. All three ways go through the names that criteriaOf("ticket") lists and leave
 * the work to the criterion's own entry in audienceCriteria.
 */
import type { GatheringSessionPriceUserPropertiesInput } from "../../../core/graphql/types.generated";
import { audienceCriteria, criteriaOf } from "../../targeting/audience/audienceCriteria";
import type { CohortUserFilters } from "../../targeting/audience/cohortUserValue";
import type { CohortCriteria, CohortCriteriaOptions } from "../../targeting/editor/cohortCriteria";

type Properties = GatheringSessionPriceUserPropertiesInput;

/**
 * No property may be missing, so a query that forgets one fails to compile.
 */
export type StoredUserProperties = {
  [Name in keyof Properties]-?: Exclude<Properties[Name], undefined>;
};

/**
 * A criterion without a ticket part gives undefined, which Object.assign skips.
 */
const write = <Name extends CohortCriteria>(name: Name, value: CohortUserFilters[Name]) =>
  audienceCriteria[name].ticket?.write(value);

const lock = <Name extends CohortCriteria>(name: Name, value: CohortUserFilters[Name]) =>
  audienceCriteria[name].ticket?.lock(value);

/** What a ticket asks of an employee, as the API takes it. */
export const writeUserProperties = (filters: CohortUserFilters): Properties =>
  Object.assign({}, ...criteriaOf("ticket").map((name) => write(name, filters[name])));

/**
 * The reader gets the whole object, since a criterion may span two properties, as seniority does
 * with its least and greatest months.
 */
export const readUserProperties = (properties: StoredUserProperties): CohortUserFilters =>
  Object.fromEntries(
    criteriaOf("ticket").map((name) => [name, audienceCriteria[name].ticket?.read(properties)]),
  );

/** What people who have the ticket already hold its criteria to. */
export const lockCriteria = (filters: CohortUserFilters): CohortCriteriaOptions =>
  Object.fromEntries(criteriaOf("ticket").map((name) => [name, lock(name, filters[name])]));
