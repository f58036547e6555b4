/*
 * Builds the rules for the sessions of an event and flattens nested form errors into texts. At
 * least one session is needed; the limit per person may be missing or null, but a number must be
 * above 0.
 */
import type { TFunction } from "i18next";
import * as z from "zod/mini";
import type { GatheringSessionsValues } from "../admin-event-service/gatheringEditFormValues";
import type { GatheringSessionFormValues } from "../session-form/gatheringSessionFormValues";

export const gatheringSessionsSchema = (
  t: TFunction<"gathering", "forms.gatheringSessions">,
  sessionSchema: z.ZodMiniType<GatheringSessionFormValues, GatheringSessionFormValues>,
): z.ZodMiniType<GatheringSessionsValues, GatheringSessionsValues> =>
  z.object({
    sessions: z.array(sessionSchema).check(z.minLength(1, t("fields.sessions.errors.min"))),
    maxSessionPerUserCount: z.optional(
      z.nullable(z.number().check(z.positive(t("fields.maxSessionPerUserCount.positive")))),
    ),
  });

/** The texts of all rules that a value of several members breaks, however deep. */
export const errorTexts = (error: unknown): string[] => {
  if (typeof error !== "object" || error === null) return [];
  // A message ends the search on this branch.
  if ("message" in error && typeof error.message === "string") return [error.message];
  // Two members that break the same rule give its text once.
  return [...new Set(Object.values(error).flatMap(errorTexts))];
};
