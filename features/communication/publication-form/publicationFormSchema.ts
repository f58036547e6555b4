/*
 * Builds the validation of the post's form with messages taken from the given translator, and
 * derives the type of the form's values from it.
 */
import type { TFunction } from "i18next";
import * as z from "zod/mini";
import { cohortUserSchema } from "../../targeting/editor/cohortUserSchema";
import { isWritten } from "../content-form/isWritten";
import { attachmentsSchema } from "../content-form/attachments";

/** `t` reads the texts of the post's form. */
export const publicationFormSchema = (t: TFunction<"communication", "forms.publicationForm">) => {
  const noTitle = t("fields.title.errors.required");
  const noContent = t("fields.description.errors.required");
  // Checks run in the order given. A title of three spaces is trimmed to an empty one and then
  // fails the minimum length of 1, whereas isWritten judges the text before it is trimmed.
  return z.object({
    title: z.string(noTitle).check(z.trim(), z.minLength(1, noTitle)),
    descriptionHTML: z.string(noContent).check(z.refine(isWritten, noContent), z.trim()),
    attachments: attachmentsSchema(t("fields.attachments.errors.maxSizeError")),
    cover: z.optional(z.nullable(z.object({ id: z.string(), src: z.string() }))),
    // A post that was given no audience has none to check.
    cohort: z.optional(cohortUserSchema()),
  });
};

/**
 * Follows the schema, so a field added or made optional there changes this type too.
 */
export type PublicationFormValues = z.output<ReturnType<typeof publicationFormSchema>>;
