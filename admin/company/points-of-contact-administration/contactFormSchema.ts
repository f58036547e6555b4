/*
 * Builds the validation of the contact form and derives the type of its values from it. It is a
 * function of t because the messages are translated when the schema is made.
 */
import type { TFunction } from "i18next";
import * as z from "zod/mini";
import { phoneNumberRule } from "../../../ui/forms/phoneNumberRule";

/** A stored picture. */
export interface ContactPicture {
  id: string;
  file: { url: string };
}

const email = z.email();

export const contactFormSchema = (
  t: TFunction<"adminCompany", "components.AddUpdateContactForm">,
) => {
  // Trimming comes first, so a text of three spaces has length 0 and counts as missing.
  const required = () => z.string().check(z.trim(), z.minLength(1, t("validation.required")));
  // The custom type has no check of its own: the picture is typed but not examined at run time.
  return z.object({
    picture: z.nullable(z.custom<ContactPicture>()),
    firstName: required(),
    lastName: required(),
    jobTitle: required(),
    phone: z.string().check(z.trim(), phoneNumberRule(t("validation.phone"))),
    email: required().check(
      z.refine((text) => email.safeParse(text).success, t("validation.email")),
    ),
  });
};

export type ContactValues = z.infer<ReturnType<typeof contactFormSchema>>;
