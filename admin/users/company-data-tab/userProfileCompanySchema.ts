/*
 * Defines what the employment form accepts, with one entry per custom field of the company, and
 * turns stored custom values into that shape. The schema and the reader go through the same
 * definitions, so they agree on the keys.
 */
import * as z from "zod/mini";
import { birthdateDateBounds } from "../../../features/account/personal-data/birthdateBounds";
import { dayWithin } from "../../../ui/forms/inputs/dates/dayWithin";
import type { CompanyCustomFieldsDataFragment } from "./CompanyDataTab.generated";

const text = z.string();
/**
 * Null means that no date is set. A given date has a lower bound but no upper one.
 */
const day = z.nullable(z.custom<Date>()).check(dayWithin({ min: birthdateDateBounds.min }));
/**
 * Chosen by the field's type. Both kinds may be null or absent; a text loses its outer spaces, so
 * " A1 " becomes "A1".
 */
const customValue = {
  INTEGER: z.optional(z.nullable(z.int())),
  STRING: z.optional(z.nullable(text.check(z.trim()))),
};

/** Values of fields that the company has no more are dropped. */
export const userProfileCompanySchema = (
  customFields: readonly CompanyCustomFieldsDataFragment[],
) =>
  z.object({
    joinedAt: day,
    leftAt: day,
    contract: text,
    jobTitle: text,
    worksite: text,
    customFields: z.object(
      Object.fromEntries(customFields.map(({ key, type }) => [key, customValue[type]])),
    ),
  });

export type UserProfileCompany = z.infer<ReturnType<typeof userProfileCompanySchema>>;

const empty = { INTEGER: null, STRING: "" };

/** A member's value for each of the company's fields. What isn't filled in begins empty, not absent. */
export const readCustomFields = (
  stored: Record<string, unknown> | null,
  customFields: readonly CompanyCustomFieldsDataFragment[],
): UserProfileCompany["customFields"] =>
  Object.fromEntries(
    customFields.map(({ key, type }) => {
      // The test is on the type, not on truth, so a stored 0 or empty text is kept. Null, booleans
      // and objects give way to the type's empty value.
      const value = stored?.[key];
      return [key, typeof value === "string" || typeof value === "number" ? value : empty[type]];
    }),
  );
