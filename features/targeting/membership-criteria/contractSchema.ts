import i18next from "i18next";
import * as z from "zod/mini";
import type { CohortCriteriaOptions } from "../editor/cohortCriteria";

/** Contracts that were chosen stay chosen, unless every contract is let in. */
export const contractSchema = ({ requiredItems = [] }: CohortCriteriaOptions["contract"] = {}) =>
  z.optional(
    z.nullable(
      z
        .array(z.string())
        .check(
          z.refine(
            (chosen) => !chosen.length || requiredItems.every((item) => chosen.includes(item)),
            { error: () => i18next.t("cohort:criterias.contract.error.noRemove") },
          ),
        ),
    ),
  );
