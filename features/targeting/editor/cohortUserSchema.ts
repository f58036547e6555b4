import * as z from "zod/mini";
import type { UsersArgsFilter } from "../../../core/graphql/types.generated";
import type { CohortUserValue } from "../audience/cohortUserValue";
import { cohortCustomFieldsSchema } from "../company-criteria/cohortCustomFieldsSchema";
import { cohortProofFilesSchema } from "../company-criteria/cohortProofFilesSchema";
import { cohortCriteriaIntegerRangeSchema } from "../criterion-inputs/cohortCriteriaIntegerRangeSchema";
import { childrenSchema } from "../membership-criteria/childrenSchema";
import { contractSchema } from "../membership-criteria/contractSchema";
import { roleSchema } from "../membership-criteria/roleSchema";
import { statusSchema } from "../membership-criteria/statusSchema";
import { textListSchema } from "../membership-criteria/textListSchema";
import type { CohortCriteriaOptions } from "./cohortCriteria";

/** An audience may be empty: the warning beneath the editor says so. */
export const cohortUserSchema = (
  options: CohortCriteriaOptions = {},
): z.ZodMiniType<CohortUserValue, CohortUserValue> =>
  z.object({
    mode: z.enum(["ALL", "FILTER", "SELECT"]),
    filters: z.optional(
      z.nullable(
        z.object({
          contract: contractSchema(options.contract),
          worksite: textListSchema,
          jobTitle: textListSchema,
          role: roleSchema,
          status: statusSchema,
          children: childrenSchema,
          seniority: cohortCriteriaIntegerRangeSchema(options.seniority),
          subsidiary: textListSchema,
          customFields: cohortCustomFieldsSchema(),
          proofFiles: cohortProofFilesSchema(),
        }),
      ),
    ),
    userIds: textListSchema,
    isExclusionMode: z.optional(z.nullable(z.boolean())),
    companyId: z.optional(z.nullable(z.string())),
    additionalFilters: z.optional(z.nullable(z.custom<UsersArgsFilter>())),
  });
