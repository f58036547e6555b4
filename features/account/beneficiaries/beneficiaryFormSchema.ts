/*
 * Defines what a valid beneficiary form holds and turns a stored beneficiary into the form's
 * starting values. Both sides use the same field names and keep days as text, so stored data can
 * be loaded, compared and validated without conversion in between. Saving turns the days back into
 * dates.
 */
import type { TFunction } from "i18next";
import * as z from "zod/mini";
import { formatIsoDate, isValidDate, toDate } from "../../../core/dates/dates";
import type { BeneficiaryRelationship } from "../../../core/graphql/types.generated";
import type { UploadItem } from "../../../ui/uploads/useUploadList";
import { birthdateDateBounds } from "../personal-data/birthdateBounds";
import type { BeneficiaryFormFragment } from "./Beneficiaries.generated";

/**
 * Used by the schema and by the upload field, so the limit shown and the limit enforced stay
 * equal.
 */
export const mostProofs = 5;

/**
 * The shape is tested first, so the later steps see nothing but four, two and two digits:
 * "2024-2-3" stops at the pattern. Both bounds are themselves allowed.
 */
const isPastDay = (day: string) =>
  /^\d{4}-\d\d-\d\d$/.test(day) &&
  isValidDate(day) &&
  toDate(day) >= birthdateDateBounds.min &&
  toDate(day) <= birthdateDateBounds.max;

/**
 * Refuses the empty string that a new form starts with, which is what makes the choice compulsory.
 */
const isRelationship = (value: unknown): value is BeneficiaryRelationship =>
  value === "CHILD" || value === "PARTNER";

/** Days are held as "YYYY-MM-DD". */
export const beneficiaryFormSchema = (
  t: TFunction<"account", "components.beneficiaryForm.validation">,
) => {
  // Names are sent as typed: blanks count only for whether there is one.
  const name = (field: string) =>
    z.string().check(z.refine((text) => text.trim() !== "", t(field)));
  // An empty birthdate aborts after its first check, so it yields the "required" text without the
  // one about a wrong date as well. The union date is plain text here because its rule depends on
  // the relationship, which the check on the whole object can see.
  return z
    .object({
      firstName: name("firstName"),
      lastName: name("lastName"),
      birthdate: z
        .string()
        .check(
          z.minLength(1, { error: t("birthdate"), abort: true }),
          z.refine(isPastDay, t("date")),
        ),
      relationship: z.custom<BeneficiaryRelationship, string>(isRelationship, t("relationship")),
      unionDate: z.string(),
      proofIds: z
        .custom<UploadItem[]>(Array.isArray)
        .check(z.refine((files) => files.length >= 1 && files.length <= mostProofs, t("proofs"))),
    })
    .check(({ value: { relationship, unionDate }, issues }) => {
      // A child has none, whatever was typed before.
      if (relationship === "PARTNER" && unionDate && !isPastDay(unionDate))
        issues.push({
          code: "custom",
          path: ["unionDate"],
          message: t("date"),
          input: unionDate,
        });
    });
};

export type BeneficiaryFormValues = z.infer<ReturnType<typeof beneficiaryFormSchema>>;

/**
 * Without a beneficiary this gives a blank form: empty strings and no proofs. Stored proofs are
 * entered as finished uploads with their ids, so they count toward the limit and are sent again on
 * saving.
 */
export const formatBeneficiaryAsFormDefaultValues = (beneficiary?: BeneficiaryFormFragment) => ({
  firstName: beneficiary?.firstName ?? "",
  lastName: beneficiary?.lastName ?? "",
  birthdate: beneficiary ? formatIsoDate(beneficiary.birthDate) : "",
  relationship: beneficiary?.relationship ?? "",
  unionDate: beneficiary?.unionDate ? formatIsoDate(beneficiary.unionDate) : "",
  proofIds: (beneficiary?.proofsPagination.nodes ?? []).map(
    ({ id, url, mimetype, size, originalName }): UploadItem => ({
      id,
      src: url,
      mimeType: mimetype,
      size,
      name: originalName ?? "",
      status: "SUCCESS",
    }),
  ),
});
