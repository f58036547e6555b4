/*
 * Decides which member data may be saved, measured against what is already stored. Names and email
 * are demanded at every save, while gaps in an address, birthdate or nationality are accepted as
 * long as they were there before. The schema is therefore built anew from the stored values, and
 * the form's type is inferred from its result.
 */
import * as z from "zod/mini";
import { birthdateDateBounds } from "../../../features/account/personal-data/birthdateBounds";
import { dayWithin } from "../../../ui/forms/inputs/dates/dayWithin";
import { phoneNumberRule } from "../../../ui/forms/phoneNumberRule";

const email = z.email();

const address = z.object({
  address1: z.string(),
  zip: z.string(),
  city: z.string(),
  country: z.string(),
});
export type AddressValues = z.infer<typeof address>;

/**
 * Missing parts are reported in this order.
 */
const addressParts = ["address1", "zip", "city", "country"] as const;

/** Nothing arrives at an address that lacks a part. Who changes something else isn't asked for it. */
const wholeUnlessStored = (stored: AddressValues | null) =>
  address.check(({ value, issues }) => {
    // An untouched address passes, gaps and all. With null stored, every part compares to
    // undefined, so a newly opened shipping address of empty strings is not "unchanged" and all
    // four parts are asked for.
    if (addressParts.every((part) => value[part] === stored?.[part])) return;
    // Blanks count as missing, so a zip of " " is refused. The path is relative to the address;
    // zod puts the field's name before it, giving `billingAddress.zip`.
    for (const part of addressParts)
      if (!value[part].trim()) issues.push({ code: "custom", path: [part], input: "" });
  });

/** What is known can be corrected, and not taken away. */
const keepsKnown = <Value>(known: Value) => z.refine<Value>((value) => Boolean(value) || !known);

/**
 * The part of the stored values that the lenient rules compare with.
 */
interface KnownInfos {
  birthdate: Date | null;
  nationality: string;
  billingAddress: AddressValues;
  shippingAddress: AddressValues | null;
}

/** `t` gives the texts of the form's fields. */
export const userProfileInfosSchema = (t: (key: string) => string, stored: KnownInfos) => {
  // Trims before measuring, so a name of spaces fails, and the parsed value comes out trimmed.
  const required = (field: string) =>
    z.string().check(z.trim(), z.minLength(1, t(`${field}.errors.required`)));
  const isEmail = (text: string) => email.safeParse(text).success;
  // The email checks let an empty text pass: for `email` the required rule has spoken already and
  // a second message would be added, for `contactEmail` empty is allowed.
  return z.object({
    firstName: required("firstName"),
    lastName: required("lastName"),
    email: required("email").check(
      z.refine((text) => !text || isEmail(text), t("email.errors.invalid")),
    ),
    contactEmail: z.string().check(
      z.trim(),
      z.refine((text) => !text || isEmail(text), t("contactEmail.errors.invalid")),
    ),
    role: z.enum(["ADMIN", "MEMBER"]),
    birthdate: z
      .nullable(z.custom<Date>())
      .check(dayWithin(birthdateDateBounds), keepsKnown(stored.birthdate)),
    nationality: z.string().check(keepsKnown(stored.nationality)),
    phone: z.string().check(z.trim(), phoneNumberRule(t("phone.errors.invalid"))),
    billingAddress: wholeUnlessStored(stored.billingAddress),
    /** Null while things are sent where the bills go. */
    shippingAddress: z.nullable(wholeUnlessStored(stored.shippingAddress)),
  });
};

export type UserProfileInfos = z.infer<ReturnType<typeof userProfileInfosSchema>>;
