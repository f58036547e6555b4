/*
 * Works out which personal data a person still has to give before the payment provider can take
 * it. The map of provider names to form fields drives all of it: `refusedFields` turns the
 * provider's names into fields with their messages, and `missingUserData` joins those refusals
 * with its own checks of the stored data. The outcome is a flag each for birthdate, nationality
 * and address, so the four address fields are asked for together or not at all.
 */
import { subtractYears } from "../../../core/dates/dates";
import { userDataMinimumAge } from "../personal-data/birthdateBounds";
import type { UserAccountCoreDataFragment } from "./PaymentProviderPersonalData.generated";
import { cityPattern, type UserDataValues } from "./userDataFormSchema";

/** The form's fields by the provider's names, with the texts of what the provider refuses. */
const providerFields = {
  Nationality: { field: "nationality", message: "mangopayError.nationality" },
  Birthday: { field: "birthdate", message: "birthdate.rules.invalid" },
  "OwnerAddress.AddressLine1": { field: "address1", message: "address1.rules.required" },
  "OwnerAddress.City": { field: "city", message: "mangopayError.city" },
  CountryOfResidence: { field: "country", message: "mangopayError.country" },
  PostalCode: { field: "zip", message: "mangopayError.zip" },
} as const satisfies Record<string, { field: keyof UserDataValues; message: string }>;

/**
 * In the order of the map above, birthdate and nationality mixed with the address parts as they
 * stand there.
 */
export const userDataFields = Object.values(providerFields).map(({ field }) => field);

/**
 * Names that the map doesn't know are dropped without an error, and a name given twice still
 * yields one entry, since the map is walked rather than the names.
 */
export const refusedFields = (names: readonly string[]) =>
  Object.entries(providerFields)
    .filter(([name]) => names.includes(name))
    .map(([, refused]) => refused);

type CoreData = Pick<UserAccountCoreDataFragment, "billingAddress" | "birthdate" | "nationality">;

/** What to ask for: data that is missing, or that the provider refused. */
export const missingUserData = (
  { birthdate, nationality, billingAddress }: CoreData,
  providerNames: readonly string[] = [],
) => {
  // Refusals are matched by form field, not by provider name: "OwnerAddress.City" becomes "city",
  // which then sets the `address` flag below.
  const refused = new Set<string>(refusedFields(providerNames).map(({ field }) => field));
  // Without a billing address every part is undefined, so the address is asked for.
  const { address1, zip, city, country } = billingAddress ?? {};
  // A stored value can be present and still be asked for: a birthdate less than 16 years back, or
  // a city such as "Paris 15", whose digits `cityPattern` doesn't allow.
  return {
    birthdate:
      !birthdate ||
      birthdate > subtractYears(new Date(), userDataMinimumAge) ||
      refused.has("birthdate"),
    nationality: !nationality || refused.has("nationality"),
    address:
      !(address1 && zip && city && cityPattern.test(city) && country) ||
      ["address1", "zip", "city", "country"].some((field) => refused.has(field)),
  };
};
