import type { TFunction } from "i18next";
import * as z from "zod/mini";

type Texts = TFunction<"userIntegration">;

const filled = (message: string) => z.string().check(z.trim(), z.minLength(1, message));

/** `t` reads the texts of the form that is shown. */
export const luccaSchema = (t: Texts) =>
  z.object({
    domain: z.string().check(
      z.trim(),
      z.minLength(1, { error: t("fields.domain.errors.required"), abort: true }),
      // Three labels, such as those of "company.software.net".
      z.regex(/^[\w-]+\.[\w-]+\.[\w-]+$/, t("fields.domain.errors.format")),
    ),
    apiKey: z
      .string()
      .check(
        z.trim(),
        z.minLength(1, { error: t("fields.apiKey.errors.required"), abort: true }),
        z.regex(/^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i, t("fields.apiKey.errors.format")),
      ),
  });

const isWebAddress = (text: string) => URL.canParse(text) && /^https?:\/\//i.test(text);

export const salesforceSchema = (t: Texts) =>
  z.object({
    rootUrl: z
      .string()
      .check(
        z.trim(),
        z.minLength(1, { error: t("fields.rootUrl.errors.required"), abort: true }),
        z.refine(isWebAddress, { error: t("fields.rootUrl.errors.format"), abort: true }),
        z.maxLength(255, t("fields.rootUrl.errors.max")),
      ),
    clientId: filled(t("fields.clientId.errors.required")),
    clientSecret: filled(t("fields.clientSecret.errors.required")),
    login: filled(t("fields.login.errors.required")),
    // Blanks may belong to it.
    password: z.string().check(z.minLength(1, t("fields.password.errors.required"))),
  });

export type LuccaValues = z.infer<ReturnType<typeof luccaSchema>>;
export type SalesforceValues = z.infer<ReturnType<typeof salesforceSchema>>;
