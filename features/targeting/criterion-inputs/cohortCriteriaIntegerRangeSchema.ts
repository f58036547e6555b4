/*
 * Builds the rule for a lower and an upper bound, optionally held to an earlier range. Each bound
 * is tested alone first, then isInOrder compares the two and reports under lte.
 */
import i18next from "i18next";
import * as z from "zod/mini";
import type { NumberRange } from "../audience/cohortUserValue";

/**
 * Returns a function so that the translation is looked up when an error is reported, not while
 * this module loads.
 */
const text = (key: string) => () =>
  i18next.t(`cohort:components.cohortCriteriaIntegerRange.fields.${key}`);

export const lowerThanMin = text("max.errors.lowerThanMin");

/** The lower bound does not pass the upper one. */
export const isInOrder = ({ gte, lte }: NumberRange): boolean =>
  typeof gte !== "number" || typeof lte !== "number" || gte <= lte;

type Check = [test: (value: number) => boolean, error: () => string];

/**
 * A missing or null bound passes without reaching the tests.
 */
const bound = (...checks: Check[]) =>
  z.optional(
    z.nullable(
      z.number().check(...checks.map(([test, error]) => z.refine<number>(test, { error }))),
    ),
  );

/** Two whole numbers from 1 on. The bounds are those of an earlier range, which may only widen. */
export const cohortCriteriaIntegerRangeSchema = ({ gte, lte }: NumberRange = {}) => {
  // With an earlier range of 6 to 12, 3 to 24 passes, while 7 to 10 fails twice: 7 > 6 and 10 <
  // 12.
  const atLeastOne = (value: number) => value >= 1;
  return z.optional(
    z.nullable(
      z
        .object({
          gte: bound(
            [atLeastOne, text("min.errors.lowerThanOne")],
            [(value) => typeof gte !== "number" || value <= gte, text("min.errors.noIncrease")],
          ),
          lte: bound(
            typeof lte === "number"
              ? [(value) => value >= lte, text("max.errors.noDecrease")]
              : [atLeastOne, text("max.errors.lowerThanOne")],
          ),
        })
        .check(z.refine(isInOrder, { path: ["lte"], error: lowerThanMin })),
    ),
  );
};
