/*
 * Checks the values of the access form and reduces them to the fields that belong to the chosen
 * mode. The reduction is part of the schema, so valid values come out already trimmed.
 */
import * as z from "zod/mini";
import { cohortUserSchema } from "../../targeting/editor/cohortUserSchema";
import type { GatheringAccessFormValues } from "../admin-event-service/gatheringEditFormValues";

/** Keeps what the chosen mode uses; the rest is left over from other modes. */
export const toSubmitted = ({
  cohort,
  frozen,
}: GatheringAccessFormValues): GatheringAccessFormValues => {
  const { mode, filters, unknown, userIds, isExclusionMode } = cohort;
  if (mode === "FILTER")
    return { frozen: frozen ?? false, cohort: { mode, filters: filters ?? {}, unknown } };
  // Everybody is invited: ids, filters and `frozen` from other modes are dropped.
  if (mode === "ALL") return { cohort: { mode } };
  // Remaining modes are lists of people; a missing list becomes an empty one.
  return { cohort: { mode, userIds: userIds ?? [], isExclusionMode: isExclusionMode ?? false } };
};

export const gatheringAccessSchema: z.ZodMiniType<
  GatheringAccessFormValues,
  GatheringAccessFormValues
> = z.pipe(
  z.object({ cohort: cohortUserSchema(), frozen: z.optional(z.boolean()) }),
  z.transform(toSubmitted),
);
