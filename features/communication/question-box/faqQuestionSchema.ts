import type { TFunction } from "i18next";
import * as z from "zod/mini";

const longestQuestion = 500;

export const faqQuestionSchema = (t: TFunction) => {
  const noCategory = t("faq.form.category.error");
  return z.object({
    category: z.string(noCategory).check(z.minLength(1, noCategory)),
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
};

export type FaqQuestionValues = z.infer<ReturnType<typeof faqQuestionSchema>>;
