/*
 * Builds the rule for a list of custom field criteria, which may also be null or left out. `type`
 * decides how `value` is checked, and an entry of a type other than these two is refused.
 */
import * as z from "zod/mini";
import { cohortCriteriaIntegerRangeSchema } from "../criterion-inputs/cohortCriteriaIntegerRangeSchema";

const entry = { key: z.string(), label: z.optional(z.string()) };

export const cohortCustomFieldsSchema = () =>
  z.optional(
    z.nullable(
      z.array(
        z.discriminatedUnion("type", [
          z.object({
            ...entry,
            type: z.literal("INTEGER"),
            value: cohortCriteriaIntegerRangeSchema(),
          }),
          z.object({
            ...entry,
            type: z.literal("STRING"),
            value: z.optional(z.nullable(z.array(z.string()))),
          }),
        ]),
      ),
    ),
  );
