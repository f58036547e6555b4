/*
 * Validates a question before it is sent, and gives the form its value type.
 */
import type { TFunction } from "i18next";
import * as z from "zod/mini";

/**
 * Counted after trimming, because the checks run in order: 500 characters and a trailing space
 * pass, 501 characters do not. The error message quotes the same constant.
 */
const longestQuestion = 500;

/** A category that was closed meanwhile has to be chosen anew. */
export const faqQuestionSchema = (t: TFunction, categoryIds: readonly string[]) =>
  z.object({
    category: z
      .string()
      .check(z.refine((id) => categoryIds.includes(id), t("faq.form.category.error"))),
    question: z
      .string()
      .check(
        z.trim(),
        z.minLength(1, t("faq.form.question.error.empty")),
        z.maxLength(
          longestQuestion,
          t("faq.form.question.error.maxChar", { size: String(longestQuestion) }),
        ),
      ),
    anonymous: z.boolean(),
  });

export type FaqQuestionValues = z.infer<ReturnType<typeof faqQuestionSchema>>;
