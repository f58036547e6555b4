/*
 * Checks the personal data form and gives it its type. Names and phone come out trimmed, while the
 * contact address is only checked as if trimmed and leaves as typed. Messages are translated when
 * the schema is built, so a schema belongs to one `t` and to one answer on whether the contact
 * address is mandatory.
 */
import type { TFunction } from "i18next";
import * as z from "zod/mini";
import { endOfDay, isBefore, subtractYears } from "../../../core/dates/dates";
import { dayWithin } from "../../../ui/forms/inputs/dates/dayWithin";
import { phoneNumberRule } from "../../../ui/forms/phoneNumberRule";
import { birthdateDateBounds, userDataMinimumAge } from "../personal-data/birthdateBounds";

const email = z.email();
const isEmail = (text: string) => email.safeParse(text.trim()).success;

/**
 * The limit is the end of the day, so whoever reaches the minimum age today passes: at 16, a birth
 * date exactly 16 years ago is allowed and the day after it is not.
 */
const isOldEnough = (day: string) =>
  isBefore(day, endOfDay(subtractYears(new Date(), userDataMinimumAge)));

/** `birthDate` is a day as "YYYY-MM-DD". Some events oblige a person to leave a second address. */
export const personalInformationSchema = (
  t: TFunction<"user", "forms.personnalInformations">,
  isContactEmailMandatory: boolean,
) => {
  const text = (field: string, rule: string) => t(`fields.${field}.errors.${rule}`);
  const name = (field: "firstName" | "lastName") =>
    z.string().check(z.trim(), z.minLength(1, text(field, "required")));
  // An optional contact address may be "", but "  " fails, as it is neither empty nor an address.
  // Null skips the inner check and meets only the last one.
  return z.object({
    firstName: name("firstName"),
    lastName: name("lastName"),
    birthDate: z.string().check(
      dayWithin({ min: birthdateDateBounds.min }),
      z.refine((day) => !day || isOldEnough(day), text("birthDate", "minimumAgeRequired")),
    ),
    nationality: z.string(),
    // Shown, and never sent.
    email: z.string(),
    contactEmail: z
      .nullable(
        z.string().check(
          z.refine((typed) => (!typed && !isContactEmailMandatory) || isEmail(typed), {
            error: text("contactEmail", "invalidEmail"),
            abort: true,
          }),
        ),
      )
      .check(
        z.refine(
          (typed) => typed !== null || !isContactEmailMandatory,
          text("contactEmail", "required"),
        ),
      ),
    phone: z.string().check(z.trim(), phoneNumberRule(text("phone", "format"))),
  });
};

export type PersonalInformation = z.infer<ReturnType<typeof personalInformationSchema>>;
