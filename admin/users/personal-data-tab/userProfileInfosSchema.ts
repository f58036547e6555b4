import * as z from "zod/mini";
import { birthdateDateBounds } from "../../../features/account/payment-provider-personal-data/birthdateBounds";
import { dayWithin } from "../../../ui/forms/inputs/dates/dayWithin";
import { phoneNumberRule } from "../../../ui/forms/phoneNumberRule";

const email = z.email();

/** One character is no address yet: what is stored then stays. */
export const isAddressGiven = ({ address1 }: { address1: string }): boolean =>
  address1.trim().length > 1;

const addressRest = ["zip", "city", "country"] as const;

/** Whole or not at all: nothing arrives at one that lacks a part. */
const address = z
  .object({ address1: z.string(), zip: z.string(), city: z.string(), country: z.string() })
  .check(({ value, issues }) => {
    if (!isAddressGiven(value)) return;
    for (const part of addressRest)
      if (!value[part].trim()) issues.push({ code: "custom", path: [part], input: "" });
  });

/** `t` gives the texts of the form's fields. */
export const userProfileInfosSchema = (t: (key: string) => string) => {
  const required = (field: string) =>
    z.string().check(z.trim(), z.minLength(1, t(`${field}.errors.required`)));
  const isEmail = (text: string) => email.safeParse(text).success;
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
    birthdate: z.nullable(z.custom<Date>()).check(dayWithin(birthdateDateBounds)),
    nationality: z.string(),
    phone: z.string().check(z.trim(), phoneNumberRule(t("phone.errors.invalid"))),
    billingAddress: address,
    /** Null while things are sent where the bills go. */
    shippingAddress: z.nullable(address),
  });
};

export type UserProfileInfos = z.infer<ReturnType<typeof userProfileInfosSchema>>;
export type AddressValues = UserProfileInfos["billingAddress"];
