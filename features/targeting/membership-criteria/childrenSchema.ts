import i18next from "i18next";
import * as z from "zod/mini";
import { isInOrder } from "../criterion-inputs/cohortCriteriaIntegerRangeSchema";

const max = 25;

const text = (key: string) => () => i18next.t(`cohort:criterias.children.fields.${key}`, { max });

const age = (bound: "max" | "min") =>
  z.optional(z.nullable(z.number().check(z.maximum(max, { error: text(`${bound}.errors.max`) }))));

/** In years; 0 is an age too. */
export const childrenAgeSchema = z.optional(
  z.nullable(
    z
      .object({ gte: age("min"), lte: age("max") })
      .check(z.refine(isInOrder, { path: ["lte"], error: text("max.errors.lowerThanMin") })),
  ),
);

export const childrenSchema = z.optional(
  z.nullable(z.object({ has: z.optional(z.nullable(z.boolean())), age: childrenAgeSchema })),
);
