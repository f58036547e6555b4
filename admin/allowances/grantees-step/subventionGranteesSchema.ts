import i18next from "i18next";
import * as z from "zod/mini";
import type { SubventionGranteeType } from "../../../core/graphql/types.generated";
import type { CohortUserValue } from "../../../features/targeting/audience/cohortUserValue";
import { cohortUserSchema } from "../../../features/targeting/editor/cohortUserSchema";
import { dayProblem } from "../../../ui/forms/inputs/dates/dayWithin";

export interface SubventionGranteesFormValues {
  cohort: CohortUserValue;
  /** Who counts in a household: each of them adds a share. */
  grantees: SubventionGranteeType[];
  /** Nobody joins later. Asked anew at every visit. */
  frozen?: boolean | undefined;
  /** From this day on nobody joins. */
  frozenAt?: Date | null | undefined;
}

const required = { error: () => i18next.t("SubventionGranteesStep.granteesFrozen.required") };

export const subventionGranteesSchema: z.ZodMiniType<
  SubventionGranteesFormValues,
  SubventionGranteesFormValues
> = z
  .object({
    cohort: cohortUserSchema(),
    grantees: z.array(z.enum(["USER", "PARTNER", "CHILD"])).check(z.minLength(1, required)),
    frozen: z.custom<boolean | undefined>((value) => typeof value === "boolean", required),
    frozenAt: z.nullish(z.custom<Date>()),
  })
  .check(({ value: { frozen, frozenAt }, issues }) => {
    // Closed at once, the list has no use for the day, which isn't shown either.
    const problem = !frozen && frozenAt && dayProblem(frozenAt, { min: new Date() });
    if (problem) issues.push({ code: "custom", input: frozenAt, path: ["frozenAt"], ...problem });
  });
