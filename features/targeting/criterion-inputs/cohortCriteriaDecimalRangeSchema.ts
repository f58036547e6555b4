import * as z from "zod/mini";
import { isInOrder, lowerThanMin } from "./cohortCriteriaIntegerRangeSchema";

/** Two amounts without limits of their own, or none given by the person. */
export const cohortCriteriaDecimalRangeSchema = () =>
  z.optional(
    z.nullable(
      z
        .object({
          gte: z.optional(z.nullable(z.number())),
          lte: z.optional(z.nullable(z.number())),
          isNull: z.optional(z.nullable(z.boolean())),
        })
        .check(z.refine(isInOrder, { path: ["lte"], error: lowerThanMin })),
    ),
  );
