import type { TFunction } from "i18next";
import * as z from "zod/mini";
import { NewsletterContentType } from "../../../core/graphql/types.generated";
import { cohortUserSchema } from "../../targeting/editor/cohortUserSchema";

export const longestSenderName = 30;
const longestSubject = 75;

/** `t` reads the texts of the newsletter's form. */
export const newsletterFormSchema = (t: TFunction<"communication", "forms.newsletterForm">) => {
  const line = (field: "senderName" | "subject", count: number) =>
    z
      .string(t(`fields.${field}.errors.required`))
      .check(
        z.minLength(1, t(`fields.${field}.errors.required`)),
        z.maxLength(count, t(`fields.${field}.errors.maxLength`, { count })),
      );
  return z.object({
    senderName: line("senderName", longestSenderName),
    senderEmail: z.string(),
    replyToEmail: z.union([z.literal(""), z.email()], t("fields.replyToEmail.errors.invalidEmail")),
    consentEnforcement: z.enum(["consentedUsers", "allUsers"]),
    subject: line("subject", longestSubject),
    headlineHTML: z.string(t("fields.content.errors.required")),
    cohort: cohortUserSchema(),
    contents: z.array(
      z.object({ contentType: z.enum(NewsletterContentType), contentId: z.string() }),
    ),
  });
};

export type NewsletterFormValues = z.output<ReturnType<typeof newsletterFormSchema>>;
