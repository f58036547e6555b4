/*
 * Builds the rules an article must meet before it is sent, with translated messages, and derives
 * the form's types from them. `ArticleFormValues` is the checked result; `ArticleFormInput` is
 * what may stand in the fields until then.
 */
import type { TFunction } from "i18next";
import * as z from "zod/mini";
import { cohortUserSchema } from "../../targeting/editor/cohortUserSchema";
import { isWritten } from "../content-form/isWritten";
import { attachmentsSchema } from "../content-form/attachments";

/** `t` reads the texts of the article's form. */
export const articleFormSchema = (t: TFunction<"communication", "forms.articleForm">) => {
  // `required("title")` reads `fields.title.errors.required`.
  const required = (field: string) => t(`fields.${field}.errors.required`);
  // Text is trimmed before its check, so a title of three spaces becomes empty and fails. The
  // category may be missing, null or an empty string.
  return z.object({
    title: z.string(required("title")).check(z.trim(), z.minLength(1, required("title"))),
    contentHTML: z
      .string(required("description"))
      .check(z.trim(), z.refine(isWritten, required("description"))),
    category: z.optional(z.nullable(z.string(required("category")))),
    attachments: attachmentsSchema(t("fields.attachments.errors.maxSizeError")),
    cover: z.object({ id: z.string(), src: z.string() }, required("cover")),
    cohort: cohortUserSchema(),
  });
};

export type ArticleFormValues = z.output<ReturnType<typeof articleFormSchema>>;

/** What the form holds before it is valid. */
export type ArticleFormInput = Omit<ArticleFormValues, "cover"> & {
  /**
   * Null stands for no picture yet; the schema turns it into the `required` message.
   */
  cover: ArticleFormValues["cover"] | null;
};
