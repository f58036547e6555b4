import * as z from "zod/mini";
import type { CohortUserValue } from "../../../features/targeting/audience/cohortUserValue";
import { cohortUserSchema } from "../../../features/targeting/editor/cohortUserSchema";

export interface UserSelection {
  cohort: CohortUserValue;
  frozen?: boolean | undefined;
}

export const userEditCohortStepSchema: z.ZodMiniType<UserSelection, UserSelection> = z.object({
  cohort: cohortUserSchema(),
  frozen: z.optional(z.boolean()),
});
