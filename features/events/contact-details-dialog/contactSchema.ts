/*
 * Describes valid contact details, with messages in the user's language.
 */
import * as z from "zod/mini";
import { phoneNumberRule } from "../../../ui/forms/phoneNumberRule";

type Texts = (key: "email.invalidEmail" | "phone.invalid" | "required") => string;

export const contactSchema = (t: Texts) => {
  const error = t("required");
  // Trimming comes first, so blanks alone count as missing. The abort keeps the format rules from
  // adding a second message to an empty field.
  const required = () => z.string(error).check(z.trim(), z.minLength(1, { error, abort: true }));
  return z.object({
    phone: required().check(phoneNumberRule(t("phone.invalid"))),
    contactEmail: required().check(z.email(t("email.invalidEmail"))),
  });
};

export type ContactDetails = z.infer<ReturnType<typeof contactSchema>>;
