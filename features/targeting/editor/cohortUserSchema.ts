/*
 * Puts the rules of the single criteria together into one schema for a whole audience. The mode
 * picks the branch: FILTER runs the schema of each criterion with the options of the same name,
 * while ALL and SELECT let filters through unchecked.
 */
import * as z from "zod/mini";
import type { UsersArgsFilter } from "../../../core/graphql/types.generated";
import { audienceCriteria, criterionNames } from "../audience/audienceCriteria";
import type { CohortUserFilters, CohortUserValue } from "../audience/cohortUserValue";
import type { UnknownCondition } from "../audience/unknownConditions";
import { textListSchema } from "../membership-criteria/textListSchema";
import type { AllCriteriaOptions, CohortCriteria, CohortCriteriaOptions } from "./cohortCriteria";

/**
 * The type parameter pairs a criterion's name with its own options.
 */
const schemaOf = <Name extends CohortCriteria>(
  name: Name,
  options: AllCriteriaOptions[Name],
): z.ZodMiniType => audienceCriteria[name].schema(options);

/**
 * Object.fromEntries loses which schema belongs to which name, so the cast states the type and the
 * compiler does not verify it. A filter outside criterionNames is dropped from the parsed result.
 */
const filtersSchema = (options: AllCriteriaOptions) =>
  z.object(
    Object.fromEntries(criterionNames.map((name) => [name, schemaOf(name, options[name])])),
  ) as z.ZodMiniType<CohortUserFilters, CohortUserFilters>;

/**
 * Spread into both branches. z.custom without a test accepts any value, so the entries of unknown
 * and additionalFilters are typed but not checked.
 */
const others = {
  unknown: z.optional(z.nullable(z.array(z.custom<UnknownCondition>()))),
  userIds: textListSchema,
  isExclusionMode: z.optional(z.nullable(z.boolean())),
  companyId: z.optional(z.nullable(z.string())),
  additionalFilters: z.optional(z.nullable(z.custom<UsersArgsFilter>())),
};

/** An audience may be empty: the warning beneath the editor says so. */
export const cohortUserSchema = (
  options: CohortCriteriaOptions = {},
): z.ZodMiniType<CohortUserValue, CohortUserValue> =>
  z.discriminatedUnion("mode", [
    z.object({
      ...others,
      mode: z.literal("FILTER"),
      filters: z.optional(z.nullable(filtersSchema(options))),
    }),
    // Criteria that are out of sight wait as they are, right or wrong.
    z.object({
      ...others,
      mode: z.enum(["ALL", "SELECT"]),
      filters: z.optional(z.nullable(z.custom<CohortUserFilters>())),
    }),
  ]);
