import * as z from "zod/mini";
import { missingDay } from "../../../ui/forms/inputs/dates/dayWithin";

export interface RequiredFields {
  firstName: boolean;
  lastName: boolean;
  birthdate: boolean;
}

/** One ticket's holder; fields that the supplier doesn't ask for stay empty. */
export interface TicketHolder {
  firstName: string;
  lastName: string;
  birthdate: string;
}

/** `birthdate` is a day as "YYYY-MM-DD", never one to come. */
export const ticketHolderSchema = (required: RequiredFields, error: string, today = new Date()) => {
  const name = (isRequired: boolean) =>
    z.string(error).check(z.trim(), ...(isRequired ? [z.minLength(1, error)] : []));
  const isPastDay = (text: string) =>
    /^\d{4}-\d\d-\d\d$/.test(text) && new Date(`${text}T00:00`) <= today;
  return z.object({
    firstName: name(required.firstName),
    lastName: name(required.lastName),
    birthdate: z.string(error).check(
      z.refine((text) => (text || required.birthdate ? isPastDay(text) : true), {
        error: missingDay(() => error),
      }),
    ),
  });
};
