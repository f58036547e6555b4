import * as z from "zod/mini";
import type { NumberRange } from "../../targeting/audience/cohortUserValue";
import { cohortCriteriaIntegerRangeSchema } from "../../targeting/criterion-inputs/cohortCriteriaIntegerRangeSchema";
import { textListSchema } from "../../targeting/membership-criteria/textListSchema";

/** Whose children may have a ticket. The ages are those of an earlier choice, which may only widen. */
export const childrenCohortSchema = ({ age }: { age?: NumberRange } = {}) =>
  z.object({
    mode: z.enum(["ALL", "FILTER", "SELECT"]),
    filters: z.optional(z.nullable(z.object({ age: cohortCriteriaIntegerRangeSchema(age) }))),
    userIds: textListSchema,
  });
