import type { TFunction } from "i18next";
import * as z from "zod/mini";
import { isValidDate } from "../../../core/dates/dates";
import { isCountryCode } from "../../../core/places/countryCodes";
import { dayWithin } from "../../../ui/forms/inputs/dates/dayWithin";
import type { CountryCode } from "../../../core/graphql/types.generated";
import { birthdateDateBounds } from "../../account/personal-data/birthdateBounds";
import { isMobile } from "./mobileNumbers";

const isDay = (text: string) => /^\d{4}-\d\d-\d\d$/.test(text) && isValidDate(text);

/** `birthDate` is a day as "YYYY-MM-DD", `tos` null until the person has answered. */
export const sorewardsOnboardingSchema = (t: TFunction<["sorewards", "forms"]>) => {
  const required = (error: string) => z.string(error).check(z.trim(), z.minLength(1, error));
  const address = (field: "address1" | "city" | "zip") =>
    required(t(`sorewards:onboardingForm.fields.${field}.errors.required`));
  return z.object({
    civility: z.enum(["", "male", "female"]),
    email: required(t("forms:fields.email.errors.required")).check(
      z.email(t("forms:fields.email.errors.email")),
    ),
    firstName: required(t("forms:fields.firstName.errors.required")),
    lastName: required(t("forms:fields.lastName.errors.required")),
    address1: address("address1"),
    zip: address("zip"),
    city: address("city"),
    country: z.custom<CountryCode, string>(
      isCountryCode,
      t("sorewards:onboardingForm.fields.country.errors.required"),
    ),
    mobilePhoneNumber: required(t("forms:errors.required")).check(
      z.refine(isMobile, t("forms:fields.phoneNumberMobile.errors.typeError")),
    ),
    birthDate: z
      .string()
      .check(
        z.minLength(1, { error: t("forms:fields.birthDate.errors.required"), abort: true }),
        z.refine(isDay, { error: t("forms:fields.birthDate.errors.typeError"), abort: true }),
        dayWithin(birthdateDateBounds),
      ),
    tos: z.nullable(z.boolean()).check(
      z.refine((tos) => tos !== null, { error: t("forms:errors.required"), abort: true }),
      z.refine(Boolean, t("sorewards:onboardingForm.fields.tos.errors.isTrue")),
    ),
  });
};

type Schema = ReturnType<typeof sorewardsOnboardingSchema>;
export type SorewardsOnboardingInput = z.input<Schema>;
export type SorewardsOnboardingValues = z.output<Schema>;
