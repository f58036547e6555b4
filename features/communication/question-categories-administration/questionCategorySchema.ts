/*
 * Validates the form for a question category, and gives it its value type.
 */
import type { TFunction } from "i18next";
import * as z from "zod/mini";

/**
 * Kept apart from the field because the address is optional: blank input is trimmed to nothing and
 * passes, anything else must be a valid address.
 */
const email = z.email();

export const questionCategorySchema = (
  t: TFunction<"adminCompany", "components.QuestionCategoryForm">,
) =>
  z.object({
    name: z.string().check(z.trim(), z.minLength(1, t("fields.name.required"))),
    description: z.string(),
    targetEmail: z.string().check(
      z.trim(),
      z.refine((text) => !text || email.safeParse(text).success, t("fields.email.invalid")),
    ),
    anonymous: z.boolean(),
  });

export type QuestionCategoryValues = z.infer<ReturnType<typeof questionCategorySchema>>;
