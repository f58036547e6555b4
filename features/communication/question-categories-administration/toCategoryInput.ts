/*
 * Turns form values into mutation input, with null for empty optional texts.
 */
import type { QuestionCategoryValues } from "./questionCategorySchema";

export const toCategoryInput = ({
  description,
  targetEmail,
  ...values
}: QuestionCategoryValues) => ({
  ...values,
  description: description || null,
  targetEmail: targetEmail || null,
});
