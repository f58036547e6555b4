/*
 * Builds the zod schema of the whole session in three stages: the fields one by one, the order of
 * the dates, and a transform that fills in an empty name. The pipe runs that transform only once
 * the checks before it have passed. Locks lift the check against the present from dates that can't
 * be changed any more. The tickets in prices are checked here as new ones, without a sold ticket
 * to compare with.
 */
import * as z from "zod/mini";
import { startOfDay } from "../../../core/dates/dates";
import { missingDay } from "../../../ui/forms/inputs/dates/dayWithin";
import type { GatheringSessionFormValues } from "./gatheringSessionFormValues";
import { gatheringSessionPriceSchema } from "./gatheringSessionPriceSchema";
import type { SessionDateLocks } from "./sessionDateLocks";
import { sessionText } from "./sessionText";

/**
 * Measured after trimming, and also quoted in the note under the name field. The name filled in by
 * the transform comes later and isn't measured.
 */
export const sessionNameLimit = 50;

type Values = GatheringSessionFormValues;
type DateField = "registrationEnd" | "registrationStart" | "sessionEnd" | "sessionStart";

/**
 * A function, so that the time is read at each validation; a form left open for an hour is judged
 * by the hour it is submitted.
 */
const now = () => new Date();

/** A date that can still be chosen isn't before some moment; a locked one stays what it was. */
const date = (field: DateField, isLocked = false, earliest = now) => {
  const text = (name: string) => sessionText(`fields.${field}.errors.${name}`);
  const required = z.date({ error: missingDay(text("required")) });
  // A locked date has to be present but may be past, or a session under way could not be saved.
  // Otherwise, at 14:30 a date of 14:00 today fails, except for registrationStart, whose earliest
  // moment is the start of the day.
  return isLocked
    ? required
    : required.check(z.refine((value) => value >= earliest(), { error: text("higherThanNow") }));
};

/**
 * Compares two dates but puts the error on the one field in path. These rules run on the parsed
 * object, so a missing date is reported as required and never compared. A session has to end after
 * it starts, while a registration may open and close at the same moment.
 */
const inOrder = (field: DateField, name: string, holds: (values: Values) => boolean) =>
  z.refine<Values>(holds, { path: [field], error: sessionText(`fields.${field}.errors.${name}`) });

/** A session; one without a name gets that of its day. */
export const gatheringSessionSchema = (
  locks: SessionDateLocks = {},
): z.ZodMiniType<Values, Values> =>
  z.pipe(
    z
      .object({
        id: z.optional(z.string()),
        name: z.optional(
          z.string().check(
            z.trim(),
            z.maxLength(sessionNameLimit, {
              error: sessionText("fields.name.errors.maxLength", { max: sessionNameLimit }),
            }),
          ),
        ),
        address: z
          .string({ error: sessionText("fields.address.errors.required") })
          .check(
            z.trim(),
            z.minLength(1, { error: sessionText("fields.address.errors.required") }),
          ),
        sessionStart: date("sessionStart", locks.isSessionStartDisabled),
        sessionEnd: date("sessionEnd", locks.isSessionEndDisabled),
        registrationStart: date("registrationStart", locks.isRegistrationStartDisabled, () =>
          startOfDay(now()),
        ),
        registrationEnd: date("registrationEnd", locks.isRegistrationEndDisabled),
        maxTicketCount: z.optional(
          z.nullable(
            z
              .number()
              .check(z.positive({ error: sessionText("fields.maxTicketCount.errors.positive") })),
          ),
        ),
        prices: z
          .array(gatheringSessionPriceSchema())
          .check(z.minLength(1, { error: sessionText("fields.prices.errors") })),
      })
      .check(
        inOrder(
          "sessionEnd",
          "lowerThanStart",
          (values) => values.sessionEnd > values.sessionStart,
        ),
        inOrder(
          "registrationEnd",
          "lowerThanStart",
          (values) => values.registrationEnd >= values.registrationStart,
        ),
        inOrder(
          "registrationStart",
          "higherThanSessionStart",
          (values) => values.registrationStart <= values.sessionStart,
        ),
        inOrder(
          "registrationEnd",
          "higherThanSessionEnd",
          (values) => values.registrationEnd <= values.sessionEnd,
        ),
      ),
    z.transform((values: Values): Values => ({
      ...values,
      name:
        values.name ||
        sessionText("fields.name.defaultValue", { sessionStart: values.sessionStart })(),
    })),
  );
