import * as z from "zod/mini";
import { birthdateDateBounds } from "../../../features/account/payment-provider-personal-data/birthdateBounds";
import { dayWithin } from "../../../ui/forms/inputs/dates/dayWithin";
import type { CompanyCustomFieldsDataFragment } from "./CompanyDataTab.generated";

const text = z.string();
const day = z.nullable(z.custom<Date>()).check(dayWithin({ min: birthdateDateBounds.min }));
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
    contract: z.optional(text),
    jobTitle: z.optional(text),
    worksite: z.optional(text),
    customFields: z.object(
      Object.fromEntries(customFields.map(({ key, type }) => [key, customValue[type]])),
    ),
  });

export type UserProfileCompany = z.infer<ReturnType<typeof userProfileCompanySchema>>;

/** The values that a member has; one that isn't filled in is absent. */
export const readCustomFields = (
  stored: Record<string, unknown> | null,
): UserProfileCompany["customFields"] =>
  Object.fromEntries(
    Object.entries(stored ?? {}).flatMap(([key, value]) =>
      typeof value === "string" || typeof value === "number" ? [[key, value]] : [],
    ),
  );
