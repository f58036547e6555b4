/*
 * Builds the validation of the personal data form, with messages in the person's language. The
 * schema is made by a function because both the texts and the age limit depend on when and for
 * whom it is built. Within a field the checks run in order, and those marked `abort` stop the
 * later ones, so one mistake gives one message.
 */
import type { TFunction } from "i18next";
import * as z from "zod/mini";
import type { CountryCode } from "../../../core/graphql/types.generated";
import { isValidDate, subtractYears, toDate } from "../../../core/dates/dates";
import { isCountryCode } from "../../../core/places/countryCodes";
import { birthdateDateBounds, userDataMinimumAge } from "../personal-data/birthdateBounds";

/**
 * The shape is tested as well as the date, so that other spellings such as "12/2" are refused
 * whatever `isValidDate` makes of them.
 */
const isDay = (text: string) => /^\d{4}-\d\d-\d\d$/.test(text) && isValidDate(text);

/** Other address forms take more than the payment provider does. */
export const cityPattern = /^[a-zA-Z\u00C0-\u00FF' -]+$/;

/** `birthdate` is a day as "YYYY-MM-DD". */
export const userDataFormSchema = (t: TFunction<"core", "components.UserDataFormModal">) => {
  // Fixed when the schema is built: a birthdate after this moment, 16 years back, is too young.
  const oldestMinor = subtractYears(new Date(), userDataMinimumAge);
  // Trimming comes before the length check, so "  " becomes "" and counts as missing. `abort`
  // keeps checks added afterwards, such as the city's pattern, from complaining about the same
  // empty value.
  const required = (field: "address1" | "city" | "nationality" | "zip") => {
    const error = t(`${field}.rules.required`);
    return z.string(error).check(z.trim(), z.minLength(1, { error, abort: true }));
  };
  // The first birthdate check aborts, so the age is compared for real days from 1900-01-01 on,
  // that day included. The country comes in as any string and leaves as a `CountryCode`.
  return z.object({
    birthdate: z.string(t("birthdate.rules.invalid")).check(
      z.refine((text) => isDay(text) && toDate(text) >= birthdateDateBounds.min, {
        error: t("birthdate.rules.invalid"),
        abort: true,
      }),
      z.refine((text) => toDate(text) <= oldestMinor, t("birthdate.rules.minAge")),
    ),
    nationality: required("nationality"),
    address1: required("address1"),
    zip: required("zip"),
    city: required("city").check(z.regex(cityPattern, t("city.rules.invalid"))),
    country: z.custom<CountryCode, string>(isCountryCode, t("country.rules.required")),
  });
};

/**
 * The values after parsing, so `country` is a `CountryCode` here and no longer a plain string.
 */
export type UserDataValues = z.infer<ReturnType<typeof userDataFormSchema>>;
