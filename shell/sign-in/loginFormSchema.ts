import type { TFunction } from "i18next";
import * as z from "zod/mini";

export const loginEmailPattern = /^[^@]+@(?:[a-z\d-]+\.)+[a-z]+$/i;

export const loginFormSchema = (t: TFunction<"auth">) => {
  const text = (key: string) => t(`components.LoginForm.form.fields.${key}`);
  return z.object({
    email: z
      .string()
      .check(
        z.minLength(1, { error: text("email.errors.required_error"), abort: true }),
        z.regex(loginEmailPattern, text("email.errors.invalid_error")),
      ),
    password: z.string().check(z.minLength(1, text("password.errors.required_error"))),
  });
};
