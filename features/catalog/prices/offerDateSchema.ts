import * as z from "zod/mini";
import { addYears, endOfDay, isBefore } from "../../../core/dates/dates";
import { dayWithin } from "../../../ui/forms/inputs/dates/dayWithin";

/** A day that was chosen without its time begins at midnight, when nobody is let in. */
const hasTime = (date: Date) => date.getHours() + date.getMinutes() > 0;

/** The day of a dated ticket, with the time of arrival where one is asked for. */
export const offerDateSchema = (
  timeRequired: boolean,
  texts: { required: string; past: string },
  now: () => Date = () => new Date(),
) =>
  z.object({
    formDate: z.nullable(z.date(texts.required)).check(
      z.refine((date) => date !== null && (!timeRequired || hasTime(date)), {
        error: texts.required,
        abort: true,
      }),
      z.refine(
        (date) => date !== null && isBefore(now(), timeRequired ? date : endOfDay(date)),
        texts.past,
      ),
      dayWithin({ max: lastOfferDate(now()) }),
    ),
  });

/** How far ahead a day can be chosen. */
export const lastOfferDate = (now: Date) => addYears(now, 5);
