/*
 * Checks the personal details a person sends and turns them into the form in which the user record
 * keeps them. The phone number is normalised first, then each field gets the name of the rule it
 * breaks or null. The broken rules are thrown together in one validation error, so a form can mark
 * all its fields at once.
 */
import * as z from "zod/mini";
import { validationError } from "../errors";
import type { UserRecord } from "./records";

export type PersonalData = Partial<
  Pick<
    UserRecord,
    "birthdate" | "contactEmail" | "firstName" | "lastName" | "nationality" | "phone"
  >
>;

const youngest = 16;
const email = z.email();

const isOldEnough = (birthdate: string, now: Date) => {
  // A birthday that has begun somewhere counts.
  const latest = new Date(now.getTime() + 14 * 3600 * 1000);
  latest.setUTCFullYear(latest.getUTCFullYear() - youngest);
  // ISO dates sort as text in the order of time. At 2024-03-10T12:00Z the 14 hours lead into
  // 2024-03-11, so the latest birthdate allowed is 2008-03-11.
  return birthdate >= "1900-01-01" && birthdate <= latest.toISOString().slice(0, 10);
};

/** As it is kept: people write numbers in groups, and French ones without the country or "+33 (0)6". */
const toInternational = (phone: string) =>
  phone
    .replace(/(\d\s*)\(0\)/, "$1")
    .replaceAll(/[\s().-]/g, "")
    .replace(/^00/, "+")
    .replace(/^0(?=[1-9])/, "+33");

/** What a person tells about themselves, once it holds. A field that is absent stays as it was. */
export const readPersonalData = (
  input: { [Name in keyof PersonalData]?: PersonalData[Name] | null },
  isContactEmailMandatory: boolean,
  now: Date,
): PersonalData => {
  const { birthdate, contactEmail, firstName, lastName, nationality } = input;
  // Normalised before the rules, which test the result: "06 12 34 56 78" becomes "+33612345678".
  // Null and an empty string pass through unchanged.
  const phone = input.phone && toInternational(input.phone);
  const rules = {
    firstName: firstName === undefined || firstName?.trim() ? null : "isNotEmpty",
    lastName: lastName === undefined || lastName?.trim() ? null : "isNotEmpty",
    birthdate: !birthdate || isOldEnough(birthdate, now) ? null : "isDate",
    phone: !phone || /^\+[1-9]\d{6,14}$/.test(phone) ? null : "isPhoneNumber",
    contactEmail: contactEmail
      ? email.safeParse(contactEmail).success
        ? null
        : "isEmail"
      : contactEmail !== undefined && isContactEmailMandatory
        ? "isNotEmpty"
        : null,
  };
  const broken = Object.entries(rules).flatMap(([field, rule]) => (rule ? [[field, rule]] : []));
  if (broken.length) throw validationError(Object.fromEntries(broken));
  // Undefined leaves a field out of the result, while an emptied nationality, contactEmail or
  // phone comes back as null, which clears it.
  return {
    ...(firstName && { firstName: firstName.trim() }),
    ...(lastName && { lastName: lastName.trim() }),
    ...(nationality !== undefined && { nationality: nationality || null }),
    ...(birthdate !== undefined && { birthdate }),
    ...(contactEmail !== undefined && { contactEmail: contactEmail || null }),
    ...(phone !== undefined && { phone: phone || null }),
  };
};
