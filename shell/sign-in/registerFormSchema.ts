import type { TFunction } from "i18next";
import * as z from "zod/mini";
import { showstopperFormSchema } from "../show-stoppers/showstopperFormSchema";
import { newPasswordRules } from "../../frame/session/newPasswordRules";

export const registerFormSchema = (t: TFunction<"auth">) => {
  const text = (key: string) => t(`auth.registerPage.form.fields.${key}`);
  const email = z.email(text("email.errors.invalid"));
  return z.extend(showstopperFormSchema(true), {
    email: z.string().check(
      z.minLength(1, { error: text("email.errors.required_error"), abort: true }),
      z.refine((value) => email.safeParse(value).success, text("email.errors.invalid")),
    ),
    password: z.string().check(...newPasswordRules((rule) => text(`password.rules.${rule}`))),
    contactEmail: z.string().check(
      z.trim(),
      z.refine(
        (value) => value === "" || email.safeParse(value).success,
        text("email.errors.invalid"),
      ),
    ),
  });
};

export type RegisterValues = z.infer<ReturnType<typeof registerFormSchema>>;
